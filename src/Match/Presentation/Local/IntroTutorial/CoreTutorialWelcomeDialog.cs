using Art.Theme;
using Common.Core.Ui.Tutorial.Character;
using Orvex;

namespace Client.Core.IntroTutorial;

[Original("Prefabs/Menus/Dialogs/CoreTutorialWelcomeDialog")]
public sealed class CoreTutorialWelcomeDialog()
    : CoreTutorialDialog("TutorialWelcome", Rarity.Common, TutorialCharacterWidget.AnimationType.IdlePoseOne);
