/** Common misspellings, each followed by the right word. */
export const misspellings: Record<string, string> = Object.fromEntries(
  `
  teh the, adn and, becuase because, becouse because, beacause because, beleive believe, belive believe,
  recieve receive, freind friend, freinds friends, frend friend, frends friends, scool school, techer teacher, wich which, whit with, thier their, definately definitely,
  definitly definitely, tommorow tomorrow, tomorow tomorrow, tommorrow tomorrow, seperate separate,
  begining beginning, comming coming, writting writing, writen written, studing studying, studyng studying,
  diferent different, diffrent different, dificult difficult, difficul difficult,
  intresting interesting, interesing interesting, intersting interesting, beatiful beautiful,
  beutiful beautiful, beautifull beautiful, confortable comfortable, comfortble comfortable,
  expencive expensive, wether whether, enviroment environment, goverment government, neccessary necessary,
  necesary necessary, ocasion occasion, occured occurred, adress address, acommodation accommodation,
  accomodation accommodation, alot a_lot, allways always, allready already, untill until, realy really,
  finaly finally, usualy usually, probly probably, probaly probably, suprise surprise, surprice surprise,
  litle little, biger bigger, hapy happy, hapiness happiness, mony money, peple people, poeple people,
  pepole people, childs children, womans women, informations information,
  advices advice, furnitures furniture, homeworks homework, equipments equipment, luggages luggage,
  enjoied enjoyed, stoped stopped, planed planned, payed paid, buyed bought, goed went, comed came, meeted met, eated ate, drinked drank,
  teached taught, catched caught, thinked thought, maked made, taked took, writed wrote, speaked spoke,
  runned ran, sleeped slept, feeled felt, finded found, losed lost, breaked broke, bringed brought, builded built,
  telefone telephone, fotos photos, foto photo, restaurante restaurant, resturant restaurant, restorant restaurant,
  colleage colleague, collegue colleague, calender calendar, cemetary cemetery, concious conscious, embarass embarrass,
  existance existence, foriegn foreign, foreing foreign, grammer grammar, excelent excellent, favorit favorite, becose because, somthing something, gratefull grateful, usefull useful, carefull careful,
  wonderfull wonderful, helpfull helpful, knowlege knowledge, langauge language, lenguage language, libary library,
  maintainance maintenance, occassion occasion, oportunity opportunity, oppurtunity opportunity, posible possible,
  posibility possibility, prefered preferred, proffesional professional, profesional professional,
  recomend recommend, reccomend recommend, responsability responsibility, rythm rhythm, shedule schedule, sucess success,
  succesful successful, successfull successful, tounge tongue, truely truly, vegtable vegetable, wierd weird, yesturday yesterday,
  yestarday yesterday, dont don't, doesnt doesn't, didnt didn't, cant can't, wont won't, isnt isn't, arent aren't, wasnt wasn't,
  couldnt couldn't, shouldnt shouldn't, wouldnt wouldn't, havent haven't, hasnt hasn't, im I'm, ive I've, youre you're,
  thats that's, whats what's, theres there's, english English, spanish Spanish, monday Monday,
  tuesday Tuesday, wednesday Wednesday, thursday Thursday, friday Friday, saturday Saturday, sunday Sunday
  `
    .split(',')
    .map((pair) => pair.trim().split(/\s+/))
    .map(([wrong, right]) => [wrong, right.replaceAll('_', ' ')]),
);
