using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips;
using Client.Ui.Views.Goods;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>A reward as a small card: it breathes while it can be taken, and fades under a check after that.</summary>
public sealed class RewardGoodMiniCardWidget(float scale) : KelvoBehavior
{
    private UniversalGoodCardWidget _goodCard;
    private Node _content;
    private Breathing _breathing;
    private SceneObject _check;

    public GoodToolTipSetup toolTip => _goodCard.toolTip;

    public void Fill(BaseGoodView goodView, bool isReady, bool isCollected)
    {
        _goodCard.Fill(goodView);
        _content.alpha = isCollected ? .55f : 1;
        _breathing.enabled = isReady;
        _check.SetActive(isCollected);
    }

    protected override Node Build() => Stack(
        _content = New(() => new UniversalGoodCardWidget(scale), out _goodCard),
        Check().At(Anchor.TopRight, Space.Snug, Space.Snug).As(out _check)).As(out _breathing);
}
