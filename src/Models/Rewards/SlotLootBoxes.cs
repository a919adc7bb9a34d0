using Client.Player;
using Client.Ui;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.Views;
using Client.Ui.Widgets.SlotLootBoxes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using TextFormatting;

namespace Client.DataModels.SlotLootBoxes
{
    public sealed class DataModel(IPlayer player, Timer.DataModel timer, QuarnMobile.AdMerra.RewardedAd.IModel rewardedAd)
    {
        private readonly Player.SlotLootBoxes.IModel _model = player.slotLootBoxesModel;

        /// <summary>A box has a price while it unlocks, or while it waits for another one.</summary>
        public bool HasOpenNowPrice(int slotIndex) => _model.IsUnlocking(slotIndex) || _model.IsLocked(slotIndex) && _model.HasUnlockingLootBoxes();

        public long GetOpenNowPrice(int slotIndex) => !HasOpenNowPrice(slotIndex)
            ? throw new Exception("Cannot get open now price")
            : GetOpenNowPrice(_model.IsUnlocking(slotIndex) ? timer.GetTimeLeft(_model.GetUnlockUtc(slotIndex)) : _model.GetUnlockTimeLength(slotIndex));

        public long GetOpenNowPrice(TimeSpan timeLeft) =>
            Common.Logic.Player.SlotLootBoxes.Helpers.GetOpenNowPrice(_model.timePerHardSkip, timeLeft, _model.freeOpenTime);

        public bool IsAdsTimeSkipAvailable() => player.slotLootBoxesAdsTimeSkipperModel.isSkipAvailable && rewardedAd.canShow;
    }
}

namespace Client.ViewModels.SlotLootBoxes
{
    /// <summary>Won boxes as the lobby, their dialogs and the result of a match show them.</summary>
    public sealed class ViewModel(Scenarios.ScenariosContext context)
    {
        private readonly Player.SlotLootBoxes.IModel _model = context.player.slotLootBoxesModel;

        public string GetTitle(string rewardPresetKey) => context.localizationModel.GetText(Find(rewardPresetKey).lootBoxView.localizationKey);

        public Sprite GetIcon(string rewardPresetKey) => Find(rewardPresetKey).lootBoxView.icon;

        public string GetClubText(int clubIndex) => $"<nobr>{context.localizationModel.Format("ClubNumber", clubIndex + 1)}</nobr>";

        public string GetOpenNowPriceString(long price) =>
            price < 1 ? context.localizationModel.GetText("CommonFree") : CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, price);

        public LootBoxVfx GetVfxPrefab(string rewardPresetKey)
        {
            var path = PrefabPaths.GetSlotLootBoxVfxFullPath(Find(rewardPresetKey).slotMenuVfxPrefabName);
            return Engine.current.resources.Load<LootBoxVfx>(path) ?? throw new Exception("VFX not found") { Data = { ["Path"] = path } };
        }

        public WonLootBox GetWonLootBox(string rewardPresetKey, LootBoxClientGood good) => new(
            context.lootBoxViewModel.GetLootBoxSkelmoAnimationPrefab(good.lootBoxKey), GetVfxPrefab(rewardPresetKey),
            context.lootBoxViewModel.GetTitle(good.lootBoxKey), GetClubText(good.clubIndex),
            (Ui.Views.Goods.LootBoxGoodView)context.goodsViewModel.GetView((IClientGood)good))
        {
            leaguePerks = IsWelcomeLootbox(rewardPresetKey) ? null : context.newestLeaguesViewModel.GetLootBoxPerks()
        };

        public bool IsWelcomeLootbox(string rewardPresetKey) => rewardPresetKey == context.player.welcomeLootBoxOpenTutorialModel.lootBoxKey;

        /// <summary>Of the cue that the box's first slot holds.</summary>
        public Common.Core.Common.Ui.CueCardWidget.Context GetCueCard(LootBoxClientGood good)
        {
            var cueKey = ((CueClientGood)good.slots[0].possibleRewards[0].reward).cueKey;
            var (look, rarity) = (context.coreConfiguration.cuesConfig.GetCueConfig(cueKey)!.viewConfig, context.cueViewModel.GetCueRarityView(cueKey));
            return new()
            {
                titleLocalizationKey = look.localizationKey,
                level = 1,
                cueTemplate = look.cuePreviewPrefab,
                bodyBackgroundGradient = rarity.bodyBackgroundGradient,
                levelBackgroundGradient = rarity.levelBackgroundGradient,
            };
        }

        public IDynamicDataProvider<string> GetOpenNowPriceText(TimeSpan unlockTimeLength) =>
            new OpenNowPriceText(context, new ConstantDataProvider<TimeSpan>(unlockTimeLength));

        public SlotLootBoxMenu.State GetState(int slotIndex)
        {
            if (_model.IsUnlocked(slotIndex))
                return new SlotLootBoxMenu.Unlocked();
            if (!_model.IsUnlocking(slotIndex) && _model.GetUnlockTimeLength(slotIndex) is var length)
                return new SlotLootBoxMenu.LockedState(length, GetOpenNowPriceText(length), _model.HasUnlockingLootBoxes());
            var countdown = CreateCountdown(slotIndex);
            return new SlotLootBoxMenu.UnlockingState(
                countdown, new OpenNowPriceText(context, countdown.timeLeftProvider), context.slotLootBoxesDataModel.IsAdsTimeSkipAvailable());
        }

        public SlotViewContext[] CreateSlotViewContexts() => [.. Enumerable.Range(0, _model.slotsCount).Select(CreateSlotViewContext)];

        private SlotViewContext CreateSlotViewContext(int slotIndex)
        {
            if (_model.IsSlotEmpty(slotIndex))
                return new EmptySlotViewContext();
            var good = _model.GetLootBoxGood(slotIndex);
            var prefab = context.lootBoxViewModel.GetLootBoxSkelmoAnimationPrefab(good.lootBoxKey);
            if (_model.IsUnlocking(slotIndex))
                return new UnlockingSlotViewContext(prefab, CreateCountdown(slotIndex), context.slotLootBoxesDataModel.IsAdsTimeSkipAvailable());
            return _model.IsUnlocked(slotIndex)
                ? new UnlockedSlotViewContext(prefab)
                : new LockedSlotViewContext(prefab, GetClubText(good.clubIndex), _model.GetUnlockTimeLength(slotIndex));
        }

        private CountdownTimerContext CreateCountdown(int slotIndex) =>
            new() { timeLeftProvider = context.timerDataModel.CountDownTo(_model.GetUnlockUtc(slotIndex)) };

        private ViewConfigs.SlotLootBoxes.View Find(string rewardPresetKey) =>
            Array.Find(context.configuration.slotLootBoxViews.views, view => view.name == rewardPresetKey)
            ?? throw new Exception("View for rewardPresetKey not found") { Data = { ["RewardPresetKey"] = rewardPresetKey } };

        /// <summary>Read in every frame, and written anew only when the price falls.</summary>
        private sealed class OpenNowPriceText(Scenarios.ScenariosContext context, IDynamicDataProvider<TimeSpan> timeLeft) : IDynamicDataProvider<string>
        {
            private (long price, string text) _shown = (-1, "");

            public string value
            {
                get
                {
                    var price = context.slotLootBoxesDataModel.GetOpenNowPrice(timeLeft.value);
                    if (price != _shown.price)
                        _shown = (price, context.slotLootBoxesViewModel.GetOpenNowPriceString(price));
                    return _shown.text;
                }
            }
        }
    }
}
