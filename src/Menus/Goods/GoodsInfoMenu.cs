/*
 * Shows a dialog about an offer, with an optional block of goods above an optional block of text.
 * Prepare writes a Context into the widgets and hides the block whose part is null. ShowSummary
 * then plays the cards in, and it has to come after Prepare because it decides by the active state
 * that Prepare gave the goods block.
 */
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Helpers;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers;

/// <summary>What an offer holds, and on what terms.</summary>
[Original("Prefabs/Menus/GoodsInfoMenu")]
public sealed class GoodsInfoMenu : ClosableMenu, IMenu<GoodsInfoMenu.Context>
{
    private SceneObject _goodsBlock;
    private SceneObject _descriptionBlock;
    private Text _titleText;
    private Text _goodsTitleText;
    private Text _descriptionTitleText;
    private Text _descriptionText;
    private SummaryWidget _summaryWidget;

    public IReadOnlyList<SummaryPanelItemContainer> containers => _summaryWidget.containers;

    public void Prepare(Context context)
    {
        _titleText.text = context.titleText;
        _goodsBlock.SetActive(context.goods != null);
        _goodsTitleText.text = context.goods?.titleText ?? "";
        // Runs with an empty array when there are no goods, so the summary does not keep the cards
        // of an earlier context. Passing true leaves the new cards at the start of their
        // animation, where their alpha is 0, until ShowSummary plays it.
        _summaryWidget.Fill(context.goods?.goodViews ?? [], true);
        _descriptionBlock.SetActive(context.description != null);
        _descriptionTitleText.text = context.description?.titleText ?? "";
        _descriptionText.text = context.description?.text ?? "";
    }

    /// <summary>
    /// With the goods block hidden, this returns an operation over an empty enumerator, so the
    /// caller has something to wait on in both cases.
    /// </summary>
    public IAsyncOperation ShowSummary(ICancellationToken cancellationToken)
        => _goodsBlock.activeSelf ? _summaryWidget.Show(cancellationToken) : this.StartOperation(Array.Empty<object>().GetEnumerator());

    public override void ShowExample()
    {
        // The range takes the first six example goods and throws if there are fewer.
        Prepare(new Context("Starter pack", new("You get", GoodExamples.promised[..6]), new("Good to know", "This pack can be bought once. Its boxes open right away.")));
        base.ShowExample();
        ShowSummary(new CancellationToken());
    }

    protected override Node Build() => Dialog(1320,
        Text("", DialogTitle).As(out _titleText),
        Column(
                Text("", Strong).As(out _goodsTitleText),
                New(static () => new SummaryWidget(1), out _summaryWidget).Style(Well).Flex())
            .Stretch().Spacing(Space.Snug).Flex().As(out _goodsBlock),
        Column(Text("", Strong).As(out _descriptionTitleText), Text("", Body).As(out _descriptionText))
            .Stretch().Spacing(Space.Tiny).Flex().As(out _descriptionBlock));

    /// <summary>
    /// Either part may be null on its own, and the texts of a missing part are set to empty
    /// strings.
    /// </summary>
    public sealed record Context(string titleText, Context.Goods? goods, Context.Description? description)
    {
        public sealed record Goods(string titleText, BaseGoodView[] goodViews);

        public sealed record Description(string titleText, string text);
    }
}
