Pod::Spec.new do |s|
  s.name = 'AdAttribution'
  s.version = '1.0.0'
  s.summary = 'Reads the token by which Apple identifies the ad that led to an install'
  s.homepage = 'https://developer.apple.com/documentation/adservices'
  s.license = 'UNLICENSED'
  s.author = 'Talkvane'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { :path => '.' }
  s.static_framework = true
  s.source_files = '*.swift'
  s.frameworks = 'AdServices'
  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
