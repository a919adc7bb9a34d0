using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Leagues;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Common.Core.Common.Ui;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SlotLootBoxMenu
{
    /// <summary>A won box as its dialogs show it.</summary>
    public sealed record WonLootBox(CanvasSkeleton lootBoxAnimationPrefab, LootBoxVfx vfxPrefab, string title, string clubText, LootBoxGoodView lootBoxGood)
    {
        /// <summary>None for a player without a league.</summary>
        public LeagueLootBoxPerksWidget.Context? leaguePerks { get; init; }

        internal static WonLootBox example
            => new(LootBoxSkeletons.Create(LootBoxes.all["silver"]), LootBoxVfx.Create("silver"), "Silver box", "Club 3", GoodExamples.lootBox);
    }

    /// <summary>What both dialogs of a won box have: the box, its contents, and a price to open it at once.</summary>
    public abstract class BaseLootBoxMenu : ClosableMenu
    {
        private Text _titleText;
        private Text _clubText;
        private RectTransform _vfxRoot;
        private LootBoxStand _lootBoxView;
        private LootBoxInfoWidget _infoWidget;
        private LeagueLootBoxPerksWidget _leagueLootBoxPerksWidget;
        private UiInputClickRegistrator _openNowClickRegistrator;
        private HardCurrencyPriceWidget _openNowHardCurrencyPriceWidget;
        private IDynamicDataProvider<string>? _openNowPriceTextProvider;

        public IClickRegistrator openNowClickRegistrator => _openNowClickRegistrator;
        public LeagueLootBoxPerksWidget leagueLootBoxPerksWidget => _leagueLootBoxPerksWidget;

        /// <summary>Without a price the button is gone.</summary>
        public void RefreshPrice(IDynamicDataProvider<string>? priceTextProvider)
        {
            _openNowPriceTextProvider = priceTextProvider;
            _openNowClickRegistrator.sceneObject.SetActive(priceTextProvider != null);
            OnUpdate();
        }

        protected void Show(WonLootBox box, CueCardWidget.Context? cueCardContext)
        {
            (_titleText.text, _clubText.text) = (box.title, box.clubText);
            _lootBoxView.Show(box.lootBoxAnimationPrefab);
            _vfxRoot.DestroyChildren();
            box.vfxPrefab.Instantiate(_vfxRoot);
            _infoWidget.Refresh(box.lootBoxGood, cueCardContext);
            _leagueLootBoxPerksWidget.Fill(box.leaguePerks);
        }

        protected override void OnUpdate()
        {
            if (_openNowPriceTextProvider != null)
                _openNowHardCurrencyPriceWidget.SetFormattedPrice(_openNowPriceTextProvider.value);
        }

        /// <param name="underBox">Stands at the foot of the picture.</param>
        /// <param name="aboveButtons">Why they are not those that the player expects.</param>
        protected Node BoxDialog(Node? underBox, Node? aboveButtons = null, params Node[] buttons)
        {
            var openNow = BigButton(Pay, "SlotOpenNow", New(out _openNowHardCurrencyPriceWidget)).As(out _openNowClickRegistrator);
            var row = Buttons([.. buttons, openNow]);
            // its price can have three figures, the button beside it is short
            openNow.Flex(2.5f);
            return PictureDialog(
                Rarity.Rare,
                Box(Box().Fill().As(out _vfxRoot), New(out _lootBoxView).At(Anchor.Center).Size(310, 310), underBox,
                    New(out _leagueLootBoxPerksWidget).At(Anchor.Top, 0, -Space.Cards).Width(PictureWidth - 2 * Space.Snug)).Fill(),
                Column(Text("", Body).As(out _clubText), Text("", DialogTitle).As(out _titleText)).Align(Anchor.Left),
                New(static () => new LootBoxInfoWidget { width = PictureDialogContentWidth }, out _infoWidget),
                aboveButtons,
                row);
        }
    }

    [Original("Prefabs/Menus/SlotLootBoxMenu")]
    public sealed class SlotLootBoxMenu : BaseLootBoxMenu, IMenu<SlotLootBoxMenu.Context>
    {
        private UiInputClickRegistrator _startUnlockingClickRegistrator;
        private UiInputClickRegistrator _openClickRegistrator;
        private UiInputClickRegistrator _skipTimeByAdsClickRegistrator;
        private TextLocalization _skipTimeByAdsText;
        private SceneObject _otherUnlockingTextGo;
        private SceneObject _timerGo;
        private SceneObject _lockedTimerTextGo;
        private SceneObject _unlockingTimerTextGo;
        private TimerWidget _timerWidget;

        public UiInputClickRegistrator startUnlockingClickRegistrator => _startUnlockingClickRegistrator;
        public IClickRegistrator openClickRegistrator => _openClickRegistrator;
        public IClickRegistrator skipTimeByAdsClickRegistrator => _skipTimeByAdsClickRegistrator;

        public void Prepare(Context context)
        {
            Show(context.lootBox, context.cueCardContext);
            SetClosable(!context.isTutorial);
            _skipTimeByAdsText.Format(context.adsSkipTime.TotalMinutes);
            Refresh(context.state);
        }

        public void Refresh(State state)
        {
            _startUnlockingClickRegistrator.sceneObject.SetActive(state is LockedState { hasUnlockingLootBoxes: false });
            _otherUnlockingTextGo.SetActive(state is LockedState { hasUnlockingLootBoxes: true });
            _skipTimeByAdsClickRegistrator.sceneObject.SetActive(state is UnlockingState { adsTimeSkipAvailable: true });
            _openClickRegistrator.sceneObject.SetActive(state is Unlocked);
            _timerGo.SetActive(state is not Unlocked);
            _lockedTimerTextGo.SetActive(state is LockedState);
            _unlockingTimerTextGo.SetActive(state is UnlockingState);
            switch (state)
            {
                case LockedState locked:
                    RefreshPrice(locked.hasUnlockingLootBoxes ? locked.openNowPriceTextProvider : null);
                    _timerWidget.Launch(new ConstantDataProvider<TimeSpan>(locked.unlockTimeLength));
                    break;
                case UnlockingState unlocking:
                    RefreshPrice(unlocking.openNowPriceTextProvider);
                    _timerWidget.Launch(unlocking.unlockTimerContext);
                    break;
                default:
                    RefreshPrice(null);
                    break;
            }
        }

        public override void ShowExample()
        {
            var timer = new CountdownTimerContext { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(12)) };
            Prepare(new(WonLootBox.example, new UnlockingState(timer, new ConstantDataProvider<string>("<sprite name=Hard> 144"), true), TimeSpan.FromMinutes(30)));
            base.ShowExample();
        }

        protected override Node Build() => BoxDialog(
            Row(Text("SlotTakes", Strong).As(out _lockedTimerTextGo), Text("SlotOpensIn", Strong).As(out _unlockingTimerTextGo),
                    New(static () => new TimerWidget(RowNumber, withRow: true), out _timerWidget))
                .On(new Ribbon(Palette.ink, Corner.Hollow)).Padding(Space.Cards, 0).Spacing(Space.Snug).At(Anchor.Bottom, 0, Space.Cards).Height(60).As(out _timerGo),
            Text("SlotOtherUnlocking", Body).As(out _otherUnlockingTextGo),
            BigButton(Start, "SlotUnlock").As(out _startUnlockingClickRegistrator),
            BigButton(Receive, "SlotOpen").As(out _openClickRegistrator),
            BigButton(Other, "", Icon("video", 56), Pattern("SlotSkipByAd", ButtonNumber, out _skipTimeByAdsText)).As(out _skipTimeByAdsClickRegistrator));

        /// <param name="cueCardContext">A cue that is certain to be inside.</param>
        /// <param name="isTutorial">Takes the close button away.</param>
        public sealed record Context(WonLootBox lootBox, State state, TimeSpan adsSkipTime, CueCardWidget.Context? cueCardContext = null, bool isTutorial = false);

        public abstract record State;

        public sealed record LockedState(TimeSpan unlockTimeLength, IDynamicDataProvider<string> openNowPriceTextProvider, bool hasUnlockingLootBoxes) : State;

        public sealed record UnlockingState(
            CountdownTimerContext unlockTimerContext, IDynamicDataProvider<string> openNowPriceTextProvider, bool adsTimeSkipAvailable) : State;

        public sealed record Unlocked : State;
    }
}

namespace Client.Ui.SlotLootBoxMenu.Overflow
{
    /// <summary>A box for which no slot is free. Only its close button gives it up: a click beside the dialog does nothing.</summary>
    [Original("Prefabs/Menus/OverflowSlotLootBoxMenu")]
    public sealed class OverflowSlotLootBoxMenu : BaseLootBoxMenu, IMenu<OverflowSlotLootBoxMenu.Context>
    {
        private RectTransform _tag;

        public TitledToolTipWithIconSetup toolTipSetup
            => new(_tag, Direction.Down, Icons.Sprite("chest empty"), "SlotOverflowTitle", "SlotOverflowText");

        public void Prepare(Context context)
        {
            Show(context.lootBox, null);
            RefreshPrice(context.openNowPriceTextProvider);
        }

        public override void ShowExample()
        {
            Prepare(new(WonLootBox.example, new ConstantDataProvider<string>("<sprite name=Hard> 12")));
            base.ShowExample();
        }

        protected override Node Build() => BoxDialog(Tag(Palette.cherry, Text("SlotOverflowTitle", Strong)).At(Anchor.Bottom, 0, Space.Cards).As(out _tag));

        public sealed record Context(WonLootBox lootBox, IDynamicDataProvider<string> openNowPriceTextProvider);
    }
}
