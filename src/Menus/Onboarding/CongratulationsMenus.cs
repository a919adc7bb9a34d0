using Client.Ui.Tutorial;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Common.Core.Ui.Tutorial.Character.TutorialCharacterWidget;

namespace Client.UI.OnboardingCongratulations;

[Original("Prefabs/Menus/FirstLeagueCongratulationsMenu")]
public sealed class FirstLeagueCongratulationsMenu() : CharacterMenu("LeagueWelcome", AnimationType.Wink), IMenu;

[Original("Prefabs/Menus/OnboardingCongratulationsMenu")]
public sealed class OnboardingCongratulationsMenu() : CharacterMenu("OnboardingDone", AnimationType.IdlePoseOne), IMenu;
