using System.Text.Json;
using Client.Ui.Leagues;
using Client.ViewConfigs.ActionsPriority;
using Client.ViewConfigs.BanReason;
using Client.ViewConfigs.Notifications;
using Common.NicknameValidator;
using Common.View.Configs;
using Common.View.Configs.Assistant;
using Common.View.Configs.AvatarFrames;
using Common.View.Configs.Reaction;

namespace Client.ViewConfigs;

/// <summary>How things are presented: pictures, colours, text keys, delays. The server knows none of it. One line a feature.</summary>
public sealed class Configuration
{
    public AvatarsConfig avatarsConfig { get; } = new();
    public AppliedGoodsViewConfig appliedGoodsViewConfig { get; } = new();
    public LootBoxes.LootBoxViews lootBoxViews { get; } = new();
    public SlotLootBoxes.Views slotLootBoxViews
        => field ??= new([.. lootBoxViews.views.Select(box => new SlotLootBoxes.View(box.name, $"{box.rarity}".ToLowerInvariant(), box))]);
    public SpinWheel.SpinWheelConfig spinWheelConfig { get; } = new();
    public WinStreaksConfig winStreakConfig { get; } = new();
    public VipBrawl.Config vipBrawl { get; } = new();
    public AvatarFramesConfig avatarFramesConfig { get; } = new();
    public Shop.ViewConfig shopViewConfigConfig { get; } = new();
    public ProgressionOffersConfig progressionOffersConfig { get; } = new(offersNotToShowOnActivate: []);
    public EventTokensViewConfig eventTokensViewConfig { get; } = new();
    public FlyingEffectsViewConfig flyingEffectsViewConfig { get; } = new();
    public Pve.EpisodeBallsCollectionsConfig pveEpisodeBallsCollectionsConfig { get; } = Pve.EpisodesConfig.CreateCollections();
    public Pve.EpisodesConfig pveEpisodesConfig { get; } = new();
    public Pve.EventsConfig pveEventsConfig { get; } = new();
    public Pve.Buffs.BuffsViewConfig pveBuffsViewConfig { get; } = new();
    public Pve.LikesViewConfig pveLikesViewConfig { get; } = new();
    public Pve.MatchGoalsViewConfig pveMatchGoalsViewConfig { get; } = new();
    public Common.Levels.LevelCatalog pveLevels => field ??= new(new QuarnMobile.FileSystemDriver.OrvexResources.FileSystemDriver());
    public Pve.Buffs.BuffCoreIconsViewConfig pveBuffCoreIconsViewConfig { get; } = new();
    public Pve.Boosters.BoostersConfig pveBoostersConfig { get; } = new();
    public NotificationsConfig notificationsConfig { get; } = new(fromDayStartMinDelay: 9, beforeDayEndMinDelay: 2, minIntervalInMinutes: 30);
    public PromotionsConfig promotionsConfig { get; } = new();
    public SkipableActionsPriorityConfig skipableActionsPriorityConfig { get; } = new();
    public ReactionsViewConfig reactions { get; } = ReactionLooks.Create();
    public ReactionsPacksViewConfig reactionsPacksViewConfig { get; } = ReactionLooks.CreatePacks();
    public Assistants assistants { get; } = AssistantLooks.Create();
    public CoreParametersBoostersConfig coreParametersBoostersConfig { get; } = BoosterLooks.Create();
    public NicknameValidationConfig nicknameValidationConfig
        => field ??= JsonSerializer.Deserialize<NicknameValidationConfig>(
            new QuarnMobile.FileSystemDriver.OrvexResources.FileSystemDriver().LoadText(NicknameValidationConfig.Path))!;
    public IntroTutorialConfig introTutorial
        => field ??= new(clubViews.sceneName, clubViews.clubViews[0].tableVisualizationPrefabPath, skipCutSceneButtonShowDelay: 2, skipCutSceneFrame: 420);
    public PlayMatchMotivationTutorialConfig playMatchMotivationTutorial { get; } = new(
        finishClubIndex: 1, mainMenuShowDelaySeconds: 3, clubSelectionMenuShowDelaySeconds: 2);
    public TutorialOverlay.TutorialOverlayConfigRoot tutorialOverlayConfig => field ??= TutorialOverlay.TutorialHints.Create();
    public SeasonsConfig seasonsConfig { get; } = new();
    public MissionsConfig missionsConfig { get; } = new();
    public LeagueLook[] leagues { get; } = LeagueLook.CreateAll();
    public LeagueLook tutorialLeague { get; } = LeagueLook.CreateTutorial();
    public BanReasonConfig banReasonConfig { get; } = new();
    public Mail.MailConfig mailConfig { get; } = new();
    public UrlsConfig urlsConfig { get; } = new(facebook: "/pages/news");
    public PatchNoteConfig.PatchNotesViewConfig patchNotesViewConfig { get; } = new("PatchNoteLetterTitle", "PatchNoteTitle", "PatchNoteText");
    public ClubViewsConfig clubViews { get; } = ClubsContent.Create();
    public SearchOpponentViewConfig searchOpponentViewConfig { get; } = new(delayAfterSearch: 1.5f, searchOpponentSecondsRange: new(0.5f, 1.5f));
}

public interface IConfigFactory
{
    Configuration Create();
}

public sealed class ConfigFactory : IConfigFactory
{
    public Configuration Create() => new();
}
