using Currencies;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>What a lost club match costs: chips, and club points if there are any.</summary>
public sealed class ClubLossesWidget : KelvoBehavior
{
    private Text _chips;
    private Text _clubPoints;

    public void Fill(long chips, long clubPoints)
    {
        Helpers.SetText(_chips, new SoftCurrency(chips));
        _clubPoints.text = $"<sprite name=Rating> {clubPoints}";
        _clubPoints.sceneObject.SetActive(clubPoints > 0);
    }

    protected override Node Build() => ForfeitParts.Losses(Text("", ForfeitParts.Loss).As(out _chips), Text("", ForfeitParts.Loss).As(out _clubPoints));
}
