using Client.Scenarios;
using Client.Ui.Views.Mail.Letters;
using Client.ViewConfigs.PatchNoteConfig;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using Message = Common.GameplayProtocols.Player.InfoMessages.ServerContext.Message;

namespace Client.Mail;

/// <summary>Only a season that has left something to collect makes a letter.</summary>
public sealed class SeasonRewardsLettersWatcher : LettersWatcher
{
    private readonly ScenariosContext _context;
    private readonly Player.FinishedSeasons.IModel _model;

    public SeasonRewardsLettersWatcher(ScenariosContext context) : base(context, "season_finished_", recountsWithLetters: false)
    {
        (_context, _model) = (context, context.player.finishedSeasonsModel);
        var events = context.player.finishedSeasonsEvents;
        events.onAdded += key =>
        {
            if (_model.HasUncollectedRewards(key))
                OnAdded(key);
        };
        events.onRemoved += OnRemoved;
        events.onWatched += OnWatched;
        events.onConsumed += OnConsumed;
    }

    protected override IEnumerable<string> ids => _model.keys.Where(_model.HasUncollectedRewards);

    protected internal override BaseLetterView CreateView(string id) => new SeasonRewardsLetterView
    {
        localizedTitle = GetText("FinishedSeasonLetterTitle"),
        titleView = mailConfig.GetFinishedSeasonTitleView(),
        receivedUtc = _model.GetFinishUtc(id),
        deleteTime = CountDownTo(_model.GetExpirationUtc(id)),
        isRead = _model.IsWatched(id),
        seasonKey = id,
        localizedSeasonTitle = _context.seasonsViewModel.GetSeasonTitle(id),
        goodViews = GetSummaryViews(_model.GetGoods(id)),
        rewardsConsumed = _model.IsConsumed(id),
    };

    protected internal override IAsyncOperation Watch(string id) => _context.player.finishedSeasonsController.SetWatched(id);

    protected internal override IAsyncOperation<IAppliedGood[]> Consume(string id) => _context.player.finishedSeasonsController.Consume(id);
}

public sealed class GoodAccrualLettersWatcher : LettersWatcher
{
    private readonly Player.GoodAccruals.IModel _model;
    private readonly Player.GoodAccruals.IController _controller;

    public GoodAccrualLettersWatcher(ScenariosContext context) : base(context, "good_accrual_")
    {
        (_model, _controller) = (context.player.goodAccrualsModel, context.player.goodAccrualsController);
        var events = context.player.goodAccrualsEvents;
        events.onGoodAccrualAdded += OnAdded;
        events.onGoodAccrualRemoved += OnRemoved;
        events.onGoodAccrualWatched += OnWatched;
        events.onGoodAccrualConsumed += OnConsumed;
    }

    protected override IEnumerable<string> ids => _model.GetAllAccrualsIds();

    protected internal override BaseLetterView CreateView(string id) => new GoodAccrualLetterView
    {
        localizedTitle = GetText("GoodAccrualLetterTitle"),
        titleView = mailConfig.GetGoodAccrualTitleView(),
        receivedUtc = _model.GetCreationUtc(id),
        deleteTime = CountDownTo(_model.GetExpirationUtc(id)),
        isRead = _model.IsWatched(id),
        // all other gifts come in an operator's own words
        message = _model.GetMessage(id) is var message && message == "WelcomeGiftMessage" ? GetText(message) : message,
        goodViews = GetViews(_model.GetGoods(id)),
        goodConsumed = _model.IsConsumed(id),
    };

    protected internal override IAsyncOperation Watch(string id) => _controller.Watch(id);

    protected internal override IAsyncOperation<IAppliedGood[]> Consume(string id) => _controller.Consume(id);
}

public sealed class InfoMessageLettersWatcher : LettersWatcher
{
    private readonly Player.InfoMessages.IModel _model;
    private readonly Player.InfoMessages.IController _controller;

    public InfoMessageLettersWatcher(ScenariosContext context) : base(context, "message_")
    {
        (_model, _controller) = (context.player.infoMessagesModel, context.player.infoMessagesController);
        var events = context.player.infoMessagesEvents;
        events.onMessageAdded += OnAdded;
        events.onMessageRemoved += OnRemoved;
        events.onMessageWatched += OnWatched;
    }

    protected override IEnumerable<string> ids => _model.GetAllMessagesIds();

    protected internal override BaseLetterView CreateView(string id) => new InfoMessageLetterView
    {
        localizedTitle = GetText("InfoMessageLetterTitle"),
        titleView = mailConfig.GetEmptyTitleView(),
        receivedUtc = _model.GetCreationUtc(id),
        deleteTime = CountDownTo(_model.GetExpirationUtc(id)),
        isRead = _model.IsWatched(id),
        message = GetMessage(_model.GetMessageContent(id)),
    };

    protected internal override IAsyncOperation Watch(string id) => _controller.Watch(id);

    private string GetMessage(Message.IContent messageContent) => messageContent switch
    {
        Message.LocalizationKey localized => GetText(localized.key),
        Message.PlainText plain => plain.text,
        _ => throw new ArgumentOutOfRangeException(nameof(messageContent)),
    };
}

public sealed class WinStreakRewardsLettersWatcher : LettersWatcher
{
    private readonly Player.FinishedWinStreaks.IModel _model;
    private readonly Player.FinishedWinStreaks.IController _controller;

    public WinStreakRewardsLettersWatcher(ScenariosContext context) : base(context, "win_streak_finished_", recountsWithLetters: false)
    {
        (_model, _controller) = (context.player.finishedWinStreaksModel, context.player.finishedWinStreaksController);
        var events = context.player.finishedWinStreaksEvents;
        events.onAdded += id =>
        {
            if (_model.HasUncollectedRewards(id))
                OnAdded(id);
        };
        events.onRemoved += OnRemoved;
        events.onWatched += OnWatched;
        events.onConsumed += OnConsumed;
        events.onRewardsRefreshed += OnRewardsRefreshed;
    }

    protected override IEnumerable<string> ids => _model.winStreaksIds.Where(_model.HasUncollectedRewards);

    protected internal override BaseLetterView CreateView(string id) => new WinStreakRewardsLetterView
    {
        localizedTitle = GetText("FinishedWinStreakLetterTitle"),
        titleView = mailConfig.GetFinishedWinStreakTitleView(),
        receivedUtc = _model.GetFinishUtc(id),
        deleteTime = CountDownTo(_model.GetExpirationUtc(id)),
        isRead = _model.IsWatched(id),
        winStreakId = id,
        goodViews = GetSummaryViews(_model.GetGoods(id)),
        rewardsConsumed = _model.IsConsumed(id),
    };

    protected internal override IAsyncOperation Watch(string id) => _controller.SetWatched(id);

    protected internal override IAsyncOperation<IAppliedGood[]> Consume(string id) => _controller.Consume(id);
}

/// <summary>There is one note or none, so it needs no id.</summary>
public sealed class PatchNotesLettersWatcher : LettersWatcher
{
    public const string LetterKey = "patch_note";

    private readonly Player.PatchNotes.IModel _model;
    private readonly Player.PatchNotes.IController _controller;
    private readonly PatchNotesViewConfig _config;

    public PatchNotesLettersWatcher(ScenariosContext context) : base(context, LetterKey)
    {
        (_model, _controller, _config) = (context.player.patchNotesModel, context.player.patchNotesController, context.configuration.patchNotesViewConfig);
        context.player.patchNotesEvents.onPatchNoteWatched += () => OnWatched("");
        context.player.patchNotesEvents.onPatchNoteGoodsConsumed += () => OnConsumed("");
    }

    protected override IEnumerable<string> ids => _model.hasContext ? [""] : [];

    protected internal override BaseLetterView CreateView(string id) => new PatchNotesLetterView
    {
        localizedTitle = GetText(_config.letterTitleLocalizeKey),
        titleView = mailConfig.GetPatchNotesTitleView(),
        receivedUtc = _model.GetMessageCreationUtc(),
        isRead = _model.isWatched,
        contentTitleLocalizeKey = _config.contentTitleLocalizeKey,
        contentDescriptionLocalizeKey = _config.contentDescriptionLocalizeKey,
        goodViews = _model.goods is [_, ..] goods ? GetViews(goods) : null,
        rewardsConsumed = _model.isConsumed,
    };

    protected internal override IAsyncOperation Watch(string id) => _controller.SetWatched();

    protected internal override IAsyncOperation<IAppliedGood[]> Consume(string id) => _controller.Consume();
}
