using System.Collections;
using System.Numerics;
using Client.StaticContainers;
using Client.Ui.Views.Leagues;
using Common.Helpers;
using Orvex;
using Quarn;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.GuiElemetns;

namespace Client.Ui.Leagues;

// The player's row leaves the list, flies up to its new place, and those that it has passed move down by one.
partial class LeagueMenu
{
    private const float ZoomDuration = .6f;
    private const float ZoomInValue = 1.04f;
    private const float PlayerScrollMinDuration = .5f;
    private const float PlayerScrollMaxDuration = 2;
    private const float MembersScrollDuration = .7f;

    private RectTransform _tempMembersRoot;
    private RectTransform _tempPlayerRoot;
    private bool _isSorting;

    /// <param name="playerPlaceNumber">From 1; at most the place at which the list shows the player.</param>
    public IAsyncOperation StartMembersSortingAnimation(long playerPlaceNumber) =>
        _isSorting ? throw new Exception("Animation is already running!") : this.StartOperation(MembersSortingAnimationProcess((int)playerPlaceNumber - 1));

    private static IEnumerator Zoom(LeagueMemberWidget widget, float from, float to) =>
        new Tween(Easings.InOutQuad).Play(ZoomDuration, value => widget.rect.localScale = new(float.Lerp(from, to, value)));

    private static IEnumerator Move(LeagueMemberWidget widget, LeagueMemberWidgetContainer target, float duration)
    {
        var (start, finish) = (widget.rect.localPosition, widget.rect.parent!.InverseTransformPoint(target.rect.TransformPoint(new(target.rect.rect.center, 0))));
        return new Tween(Easings.OutQuad).Play(duration, value => widget.rect.localPosition = Vector3.Lerp(start, finish, value));
    }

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
        yield return Zoom(player, 1, ZoomInValue);

        var duration = float.Lerp(PlayerScrollMinDuration, PlayerScrollMaxDuration, (float)(oldIndex - newIndex) / places.Length);
        yield return this.StartCoroutinesAndWaitForAll(Move(player, target, duration), _scrollRect.ScrollViewportCenterToChild(target.rect, duration));
        yield return this.StartCoroutinesAndWaitForAll(
            [.. Enumerable.Range(newIndex, oldIndex - newIndex).Select(index => MoveDown(index, places[index + 1].positionInfoView))]);

        SoundsConfigContainer.Play(sounds => sounds.clubsPointsChangeSoundName);
        player.SetPlace(places[newIndex].positionInfoView);
        yield return Zoom(player, ZoomInValue, 1);
        target.AttachMemberWidget(player);
        _context = _context with { leaguePlayerRow = new() { positionInfoView = places[newIndex].positionInfoView } };
        _isSorting = false;
    }

    private IEnumerator MoveDown(int index, LeaguePositionInfoView newPlace)
    {
        var widget = _rows[index]!.DetachMemberWidget(_tempMembersRoot);
        widget.SetPlace(newPlace);
        yield return Move(widget, _rows[index + 1]!, MembersScrollDuration);
        _rows[index + 1]!.AttachMemberWidget(widget);
    }
}
