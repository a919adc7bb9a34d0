using Common.Core.Configuration;
using Common.Core.Pool8.UI;
using Common.Core.Processes.UserInputs.ControlLocker;
using Orvex;
using QuarnMobile.SoundManager;
using static Orvex.Nodes;

namespace Client.Core.Controls;

/// <summary>Stops touches while the player can't play.</summary>
public sealed class ControlBlockerUi : KelvoBehavior
{
    private ControlLockerWidget _locker;
    private InputHandler _inputHandler = null!;

    protected override Node Build() => New(out _locker);

    protected override void OnCreated() => _inputHandler = new InputHandler(_locker, Billiard.instance.inputLockerModel,
        Billiard.instance.inputLockerEvents, SoundManagerStaticContainer.instance!, CoreConfigurationStaticContainer.instance.soundsConfig);

    protected override void OnDestroyed() => _inputHandler.Deinitialize();
}
