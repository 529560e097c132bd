import AdServices
import ExpoModulesCore

public class AdAttributionModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AdAttribution")

    AsyncFunction("getToken") { () throws -> String in
      try AAAttribution.attributionToken()
    }
  }
}
