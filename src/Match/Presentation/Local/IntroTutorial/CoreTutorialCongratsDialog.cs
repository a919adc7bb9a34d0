using Art.Theme;
using Common.Core.Ui.Tutorial.Character;
using Orvex;

namespace Client.Core.IntroTutorial;

[Original("Prefabs/Menus/Dialogs/CoreTutorialCongratsDialog")]
public sealed class CoreTutorialCongratsDialog()
    : CoreTutorialDialog("TutorialCongrats", Rarity.Epic, TutorialCharacterWidget.AnimationType.Wink);
