using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundManager;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Menus;

/// <summary>Switches music and sounds on and off.</summary>
public sealed class SoundSettingsUi : KelvoBehavior
{
    private UiInputClickRegistrator _soundClickRegistrator;
    private UiInputClickRegistrator _musicClickRegistrator;
    private Switch _soundSwitch;
    private Switch _musicSwitch;

    protected override Node Build() => Column(
        Row(Text("Music", Strong), Spacer(), Switch().As(out _musicSwitch).As(out _musicClickRegistrator)),
        Row(Text("Sounds", Strong), Spacer(), Switch().As(out _soundSwitch).As(out _soundClickRegistrator)))
    .Stretch();

    protected override void OnEnabled()
    {
        Refresh();
        _musicClickRegistrator.SetOnClick(() => Change(_musicClickRegistrator, static sounds => sounds.SetMusicMuted(!sounds.musicMuted)));
        _soundClickRegistrator.SetOnClick(() => Change(_soundClickRegistrator, static sounds => sounds.SetSoundMuted(!sounds.soundMuted)));
    }

    private void Change(UiInputClickRegistrator click, Action<ISoundManager> change)
    {
        if (SoundManagerStaticContainer.instance is { } sounds)
            change(sounds);
        Refresh();
        click.ResetClicked();
    }

    private void Refresh()
    {
        if (SoundManagerStaticContainer.instance is not { } sounds)
            return;
        _musicSwitch.isOn = !sounds.musicMuted;
        _soundSwitch.isOn = !sounds.soundMuted;
    }
}
