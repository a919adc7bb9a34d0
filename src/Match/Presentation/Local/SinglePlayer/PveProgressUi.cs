using Client.Core.Modes;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.SinglePlayer;

/// <summary>How many of the level's balls are potted.</summary>
public sealed class PveProgressUi : KelvoBehavior
{
    private Text _progress;

    protected override Node Build() => Text("", CardNumber).As(out _progress);

    protected override void OnStarted()
    {
        BilliardPve.instance!.onProgressChanged += Refresh;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        if (BilliardPve.instance != null)
            BilliardPve.instance.onProgressChanged -= Refresh;
    }

    private void Refresh() => _progress.text = $"{BilliardPve.instance!.currentProgress}/{BilliardPve.instance.targetProgress}";
}
