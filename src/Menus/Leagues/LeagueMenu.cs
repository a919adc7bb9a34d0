/*
 * Shows the player's league standing as one long list: the podium of the top division, the leagues
 * in between, and the player's own division. Refresh accepts a full Context or a loading one and
 * keeps the context and the rows by place, which the scroll methods and playerRow rely on. From
 * then on OnLateUpdate compares the scrolled rows with the edges of the list and pins the league
 * heading and the player's row there. Positions are only meaningful once the rows are filled and
 * the layout is rebuilt, so FillInternal keeps that order.
 */
using System.Collections;
using Client.Ui.TutorialOverlay;
using Client.Ui.Views.Leagues;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Views;
using Orvex;
using Quarn;
using QuarnMobile.Ui.GuiElemetns;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;

namespace Client.Ui.Leagues;

/// <summary>The world's best, the leagues in between and the player's division, in one list from top to bottom.</summary>
public sealed partial class LeagueMenu : BaseMenu, IMenu<LeagueMenu.BaseContext>
{
    /// <summary>
    /// Taken from the podium widget, so that the places skipped in the list are the same ones that
    /// the podium shows.
    /// </summary>
    private const int TopPlayersCount = LeagueTopMembersWidget.TopPlayersCount;
    private const float ScrollDuration = .5f;

    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _worldTopClickRegistrator;
    private UiInputClickRegistrator _leaguesInfoClickRegistrator;
    private HelperHand _backButtonHelperHand;
    private SceneObject _loadingRoot;
    private SceneObject _dataRoot;
    private LeagueBadgeWidget _badge;
    private LeagueNameWidget _leagueName;
    private SceneObject _timerContent;
    private TimerWidget _timerWidget;
    private Text _rulesText;
    private TextLocalization _forcePromotionText;
    private ScrollView _scrollRect;
    private SoftEnds _softEnds;
    private LeagueTopMembersWidget _leagueTopMembersWidget;
    private LeagueMembersZoneWidget _topLeagueMembersZoneWidget;
    private LeaguesZoneWidget _leaguesZoneWidget;
    private LeagueMembersZoneWidget _upZoneWidget;
    private LeagueMembersZoneWidget _defaultZoneWidget;
    private LeagueMembersZoneWidget _downZoneWidget;
    private LeaguesZoneWidget _leaguesCompletedZoneWidget;
    private LeagueTypeWidget _leagueTypeWidget;
    /// <summary>
    /// Both extra rows carry the same data as the player's own row; RefreshPinnedRows decides which
    /// of them is seen.
    /// </summary>
    private LeagueMemberWidgetContainer _topExtraRow;
    private LeagueMemberWidgetContainer _bottomExtraRow;
    private SceneObject _bottomLeagueTag;
    private TextLocalization _bottomLeagueName;
    private UiInputClickRegistrator _topExtraRowClickRegistrator;
    private UiInputClickRegistrator _bottomExtraRowClickRegistrator;
    /// <summary>
    /// Null while loading; OnLateUpdate and isPlayerOnBoard then have nothing to work on.
    /// </summary>
    private Context? _context;

    /// <summary>By the index of the place; those on the podium have none.</summary>
    private LeagueMemberWidgetContainer?[] _rows = [];

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator worldTopClickRegistrator => _worldTopClickRegistrator;
    public IClickRegistrator leaguesInfoClickRegistrator => _leaguesInfoClickRegistrator;
    public IClickRegistrator topExtraRowClickRegistrator => _topExtraRowClickRegistrator;
    public IClickRegistrator bottomExtraRowClickRegistrator => _bottomExtraRowClickRegistrator;
    public IReadOnlyList<LeagueTopMemberWidget> topPlayers => _leagueTopMembersWidget.places;
    public bool isPlayerOnBoard => _context is { isPlayerOnBoard: true };

    /// <summary>None for a player on the podium or below the board.</summary>
    private LeagueMemberWidgetContainer? playerRow => isPlayerOnBoard ? _rows[_context!.leaguePlayerRow.positionInfoView.placeIndex] : null;

    /// <summary>
    /// Hides the helper hand, which Refresh leaves as it is; a later update of the data through
    /// Refresh alone does not disturb the hand.
    /// </summary>
    public void Prepare(BaseContext context)
    {
        Refresh(context);
        SetBackButtonHelperHandActive(false);
    }

    public void Refresh(BaseContext context)
    {
        // While _isSorting holds, the new context is dropped and not queued, so the rows are not
        // replaced during the sorting. The caller has to refresh again afterwards.
        if (_isSorting)
            return;
        (_context, _rows) = (context as Context, []);
        // A context of any type but Context ends up as null here and brings the loading view. The
        // rows are emptied along with it, so that none from the former division can be looked up.
        _loadingRoot.SetActive(_context == null);
        _dataRoot.SetActive(_context != null);
        if (_context != null)
            FillInternal(_context);
    }

    public void SetBackButtonHelperHandActive(bool isActive)
    {
        // The hand is laid on the close button at each call, before it is shown.
        _backButtonHelperHand.Prepare(_closeClickRegistrator.rect);
        _backButtonHelperHand.sceneObject.SetActive(isActive);
    }

    /// <summary>Of the division, and the two that stand in for the player's own.</summary>
    public IEnumerable<LeagueMemberWidget> GetLeagueMemberWidgets() =>
        _rows.Append(_topExtraRow).Append(_bottomExtraRow).OfType<LeagueMemberWidgetContainer>().Select(row => row.leagueMemberWidget);

    public IEnumerator ScrollToTop() => ScrollSmoothTo(1);

    /// <summary>
    /// Without a row of the player's own, on the podium or below the board, the list goes to its
    /// start, which is 1. The target is measured when the method is called, not when the enumerator
    /// first runs.
    /// </summary>
    public IEnumerator CenterOnPlayerWithAnimation() => ScrollSmoothTo(playerRow is { } row ? _scrollRect.GetChildCenteredOnViewportNormalizedValue(row.rect) : 1);

    protected override void OnLateUpdate()
    {
        // Pinning depends on where the list has been scrolled to, so it is worked out anew each
        // frame.
        if (_context != null)
            RefreshPinnedRows(_context);
    }

    private void FillInternal(Context context)
    {
        var (leagues, index, division) = (context.leagueInfoViews, context.currentLeagueIndex, context.leagueDivisionView);
        _badge.Fill(leagues[index]);
        _leagueName.Fill(leagues[index]);
        _bottomLeagueName.Format(leagues[index].leagueName);
        _leagueTypeWidget.Fill(leagues[index], needShowBottomInfo: true);
        // From the league under the top one down to the player's own. With five leagues and index
        // 1 the range holds 1, 2, 3 and is shown as 3, 2, 1. In the top league the range is empty,
        // so no heading of the current league comes from here.
        _leaguesZoneWidget.Prepare([.. leagues[index..^1].Reverse()], endsWithCurrent: true);
        // The leagues below the player's, highest first: index 2 gives 1, 0, and the lowest league
        // gives none.
        _leaguesCompletedZoneWidget.Prepare([.. leagues[..index].Reverse()], endsWithCurrent: false);
        FillRows(context);

        // With nobody in the default zone there is no place in which a player simply stays. The
        // rules for the top league are chosen first, whatever this says.
        var isRiseCertain = division.leagueMembersView.defaultZoneMemberViews.Length == 0;
        _rulesText.text = Texts.Get(index == leagues.Length - 1 ? "LeagueRulesTop" : isRiseCertain ? "LeagueRulesForRookies" : "LeagueRules");
        _forcePromotionText.sceneObject.SetActive(division.pointsToForceUp != null);
        if (division.pointsToForceUp is { } mark)
            _forcePromotionText.Format(CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, mark));
        _timerContent.SetActive(division.timeProvider != null);
        if (division.timeProvider != null)
            _timerWidget.Launch(division.timeProvider);

        // The sizes have to be settled before the player's row is measured for centring: first the
        // whole data view, then the content of the list.
        engine.layout.Rebuild((RectTransform)_dataRoot.transform);
        engine.layout.Rebuild(_scrollRect.content!);
        // Stops a scroll still under way, which would carry the list off the position set next.
        _scrollRect.velocity = default;
        // Centres the player's row, or opens at the start when there is no such row or the player
        // stands high in the top league. The pinned rows are refreshed after this, as they are
        // compared with the new position.
        _scrollRect.verticalNormalizedPosition = playerRow is { } row && !context.isPlayerOnTop ? _scrollRect.GetChildCenteredOnViewportNormalizedValue(row.rect) : 1;
        RefreshPinnedRows(context);
    }

    private void FillRows(Context context)
    {
        var (division, members) = (context.leagueDivisionView, context.leagueDivisionView.leagueMembersView);
        // A missing top division means that the player's own division is the top one, and its
        // default zone then supplies the podium too.
        var isTopLeague = context.leagueTopDivisionView == null;
        var worldTop = (context.leagueTopDivisionView ?? division).leagueMembersView.defaultZoneMemberViews;
        BaseLeagueMemberView[] belowPodium = [.. worldTop.Skip(TopPlayersCount)];
        _leagueTopMembersWidget.Prepare(worldTop, context.emptyAvatarView);
        // In the top league the members below the podium go to the default zone instead, where
        // they count among _rows; filling both would show them twice.
        _topLeagueMembersZoneWidget.Prepare(isTopLeague ? [] : belowPodium);
        _upZoneWidget.Prepare(members.promotionZoneMemberViews ?? [], division.upLeagueName);
        _defaultZoneWidget.Prepare(isTopLeague ? belowPodium : members.defaultZoneMemberViews);
        _downZoneWidget.Prepare(members.demotionZoneMemberViews ?? [], division.downLeagueName);
        // Empty slots for the podium in the top league keep the index equal to the place. With n
        // players on the podium, place index n is the first row below it. In other leagues the
        // podium belongs to another division and takes no slots.
        var podium = new LeagueMemberWidgetContainer?[isTopLeague ? TopPlayersCount : 0];
        // The order must follow the places: with 10 rows in the promotion zone, place index 10 is
        // the first row of the default zone.
        _rows = [.. podium, .. _upZoneWidget.containers, .. _defaultZoneWidget.containers, .. _downZoneWidget.containers];
        _topExtraRow.leagueMemberWidget.Prepare(context.leaguePlayerRow);
        _bottomExtraRow.leagueMemberWidget.Prepare(context.leaguePlayerRow);
        // below the board there is no row to scroll to
        _bottomExtraRowClickRegistrator.uiInputEventListener.enabled = context.isPlayerOnBoard;
    }

    /// <summary>
    /// The league's heading and the player's row stay at the edge of the list when they are scrolled past it. Below those of another league the row says
    /// whose place it shows.
    /// </summary>
    private void RefreshPinnedRows(Context context)
    {
        // True once the heading in the list has moved above the pinned one. Without a heading, as
        // in the top league, the comparison with null is false and the pinned one stays hidden.
        var isHeadingPassed = _leaguesZoneWidget.currentLeagueTypeWidget?.rect.worldRect.yMax > _leagueTypeWidget.rect.worldRect.yMax;
        _leagueTypeWidget.sceneObject.SetActive(isHeadingPassed);
        // Sits right under the pinned heading, or at the very edge when the list has no such
        // heading. It has to be placed before its edge is compared below.
        _topExtraRow.rect.anchoredPosition = new(0, _leaguesZoneWidget.currentLeagueTypeWidget == null ? 0 : -_leagueTypeWidget.rect.size.Y);
        // Null while sorting, for a player at the top and for one without a row. Both comparisons
        // below are then false, and only a player below the board still gets the bottom row.
        var height = _isSorting || context.isPlayerOnTop ? null : playerRow?.rect.worldRect.yMax;
        _topExtraRow.sceneObject.SetActive(height > _topExtraRow.rect.worldRect.yMax);
        _bottomExtraRow.sceneObject.SetActive(!context.isPlayerOnBoard || height < _bottomExtraRow.rect.worldRect.yMax);
        // Names the league only while the current league's heading is still below the pinned row,
        // which means that the rows above it belong to other leagues. It reads the state of the
        // bottom row, so it has to follow that line.
        _bottomLeagueTag.SetActive(
            _bottomExtraRow.sceneObject.activeSelf && _leaguesZoneWidget.currentLeagueTypeWidget?.rect.worldRect.yMax < _bottomExtraRow.rect.worldRect.yMax);
        // Keeps the soft edge of the list clear of the bottom row, by the height of one row while
        // that is shown.
        _softEnds.covered = new(0, 0, 0, _bottomExtraRow.sceneObject.activeSelf ? LeagueMemberWidget.Height : 0);
    }

    private IEnumerator ScrollSmoothTo(float endValue)
    {
        // This is no iterator, so the list is stopped at the call itself, before the caller runs
        // the enumerator.
        _scrollRect.velocity = default;
        return _scrollRect.ScrollToNormalizedValue(endValue, Easings.InOutQuad, ScrollDuration);
    }

    public abstract record BaseContext;

    public sealed record LoadingContext : BaseContext;

    /// <param name="leagueTopDivisionView">None when the player's division is the top league.</param>
    /// <param name="isPlayerOnTop">So high in the top league that the list opens at its start.</param>
    public sealed record Context(
        LeagueInfoView[] leagueInfoViews, int currentLeagueIndex, LeagueDivisionView leagueDivisionView, LeagueDivisionView? leagueTopDivisionView,
        LeagueMemberView leaguePlayerRow, ProfileAvatarView emptyAvatarView, bool isPlayerOnBoard, bool isPlayerOnTop) : BaseContext;
}
