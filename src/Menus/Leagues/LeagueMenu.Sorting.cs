using System.Collections;
using System.Numerics;
using Client.StaticContainers;
using Client.Ui.Roads;
using Client.Ui.Views.Leagues;
using Common.Helpers;
using Orvex;
using QuarnMobile.AsyncOperation;

namespace Client.Ui.Leagues;

// The player's row leaves the list, flies up to its new place, and those that it has passed move down by one.
partial class LeagueMenu
{
    private const float MembersScrollDuration = .7f;

    private RectTransform _tempMembersRoot;
    private RectTransform _tempPlayerRoot;
    private bool _isSorting;

    /// <param name="playerPlaceNumber">From 1; at most the place at which the list shows the player.</param>
    public IAsyncOperation StartMembersSortingAnimation(long playerPlaceNumber) =>
        _isSorting ? throw new Exception("Animation is already running!") : this.StartOperation(MembersSortingAnimationProcess((int)playerPlaceNumber - 1));

    private IEnumerator MembersSortingAnimationProcess(int newIndex)
    {
        var oldIndex = (int)_context!.leaguePlayerRow.positionInfoView.placeIndex;
        if (newIndex >= oldIndex || playerRow is not { } source || _rows[newIndex] is not { } target)
            yield break;
        _isSorting = true;
        var members = _context.leagueDivisionView.leagueMembersView;
        BaseLeagueMemberView[] places = [.. members.promotionZoneMemberViews ?? [], .. members.defaultZoneMemberViews, .. members.demotionZoneMemberViews ?? []];
        var player = source.DetachMemberWidget(_tempPlayerRoot);
        SoundsConfigContainer.Play(sounds => sounds.matchResultPanelsAppearSoundName);
        yield return RowClimb.Lift(player.rect);
        yield return RowClimb.Fly(player.rect, source.rect, target.rect, _scrollRect, (float)(oldIndex - newIndex) / places.Length);
        yield return this.StartCoroutinesAndWaitForAll(
            [.. Enumerable.Range(newIndex, oldIndex - newIndex).Select(index => MoveDown(index, places[index + 1].positionInfoView))]);

        SoundsConfigContainer.Play(sounds => sounds.clubsPointsChangeSoundName);
        player.SetPlace(places[newIndex].positionInfoView);
        yield return RowClimb.Settle(player.rect);
        target.AttachMemberWidget(player);
        _context = _context with { leaguePlayerRow = new() { positionInfoView = places[newIndex].positionInfoView } };
        _isSorting = false;
    }

    private IEnumerator MoveDown(int index, LeaguePositionInfoView newPlace)
    {
        var (from, to) = (_rows[index]!, _rows[index + 1]!);
        var widget = from.DetachMemberWidget(_tempMembersRoot);
        widget.SetPlace(newPlace);
        yield return Pace.calm.Play(MembersScrollDuration, way => widget.rect.position = Vector3.Lerp(from.rect.position, to.rect.position, way), Ease.Out);
        to.AttachMemberWidget(widget);
    }
}
