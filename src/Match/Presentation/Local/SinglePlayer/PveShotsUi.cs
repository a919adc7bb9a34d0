using Client.Core.Modes;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.SinglePlayer;

/// <summary>How many of the level's shots are used up.</summary>
public sealed class PveShotsUi : KelvoBehavior
{
    private Text _shots;

    protected override Node Build() => Text("", CardNumber).As(out _shots);

    protected override void OnStarted()
    {
        BilliardPve.instance!.onShotCountChanged += Refresh;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        if (BilliardPve.instance != null)
            BilliardPve.instance.onShotCountChanged -= Refresh;
    }

    private void Refresh() => _shots.text = $"{BilliardPve.instance!.shotCount}/{BilliardPve.instance.maxShotCount}";
}
