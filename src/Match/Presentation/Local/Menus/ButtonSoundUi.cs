using Common.Core.Configuration;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Core.Menus;

/// <summary>Every click on its object can be heard.</summary>
public sealed class ButtonSoundUi : KelvoBehavior
{
    protected override void OnCreated() => GetOrAdd<UiInputClickRegistrator>().onClickedSet += static () =>
        SoundManagerStaticContainer.instance?.PlaySoundUi(CoreConfigurationStaticContainer.instance.soundsConfig.buttonTapSoundName, 0);
}
