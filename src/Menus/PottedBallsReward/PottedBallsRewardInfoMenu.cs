using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Leagues;
using Client.Ui.Pve;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.Views.Goods;
using Client.Ui.Views.PottedBallsReward;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>What the box for potted balls holds, and how far off it is.</summary>
[Original("Prefabs/Menus/PottedBallsRewardInfoMenu")]
public sealed class PottedBallsRewardInfoMenu : BaseClosableMenu, IMenu<PottedBallsRewardInfoMenu.Context>
{
    private LootBoxStand _lootBoxStand;
    private Text _titleText;
    private LootBoxInfoWidget _lootBoxInfoWidget;
    private SceneObject _waitUntilRefreshContentGo;
    private TimerWidget _refreshTimer;
    private SceneObject _collectingPottedBallsContentGo;
    private ProgressBarWidget _progressBarWidget;
    private Text _progressText;
    private LeagueLootBoxPerksWidget _leagueLootBoxPerksWidget;

    public LeagueLootBoxPerksWidget leagueLootBoxPerksWidget => _leagueLootBoxPerksWidget;

    public void Prepare(Context context)
    {
        _lootBoxStand.Show(context.lootBoxAnimationPrefab);
        _titleText.text = context.title;
        _lootBoxInfoWidget.Refresh(context.lootBoxGood, null);
        _leagueLootBoxPerksWidget.Fill(context.leagueLootBoxCardsPerkWidgetContext);
        _waitUntilRefreshContentGo.SetActive(context.pottedBallsRewardData is WaitUntilRefreshView);
        _collectingPottedBallsContentGo.SetActive(context.pottedBallsRewardData is CollectingPottedBallsView);
        switch (context.pottedBallsRewardData)
        {
            case WaitUntilRefreshView waiting:
                _refreshTimer.Launch(waiting.timeLeftProvider);
                break;
            case CollectingPottedBallsView collecting:
                _progressBarWidget.SetProgress(collecting.pottedBallsCount, collecting.requiredBallsCount, _progressText);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(context));
        }
    }

    public override void ShowExample()
    {
        Prepare(new(new CollectingPottedBallsView { pottedBallsCount = 9, requiredBallsCount = 25 },
            GoodExamples.lootBox, "Pot box", LootBoxSkeletons.Create(LootBoxes.all["pot"])));
        base.ShowExample();
    }

    protected override Node Build() => DialogBeside(
        Field(Palette.Of(Rarity.Common), hasRays: false, New(out _lootBoxStand).Size(310, 310)),
        Text("", DialogTitle).As(out _titleText),
        New(static () => new LootBoxInfoWidget { width = PictureDialogContentWidth }, out _lootBoxInfoWidget),
        New(out _leagueLootBoxPerksWidget),
        ListRow(Text("PottedBallsReturns", Strong), Spacer(), New(static () => new TimerWidget(RowNumber), out _refreshTimer)).Flex().As(out _waitUntilRefreshContentGo),
        Column(Text("PottedBallsHint", Message), PveParts.BarWithCount(Palette.fern, out _progressBarWidget, out _progressText))
            .Stretch().Spacing(Space.Snug).Flex().As(out _collectingPottedBallsContentGo));

    public sealed record Context(
        BaseView pottedBallsRewardData, LootBoxGoodView lootBoxGood, string title, CanvasSkeleton lootBoxAnimationPrefab,
        LeagueLootBoxPerksWidget.Context? leagueLootBoxCardsPerkWidgetContext = null);
}
