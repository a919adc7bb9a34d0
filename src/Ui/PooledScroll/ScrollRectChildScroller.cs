using System.Numerics;
using Orvex;

namespace Quarn;

/// <summary>Scrolls the view beside it evenly to a child or a place. The game's own views are led by <see cref="ScrollRectUtilities"/>.</summary>
public class ScrollRectChildScroller : KelvoBehavior
{
    protected const float Duration = .3f;

    private ScrollView _scrollRect = null!;
    private ScrollInfo? _scrollInfo;

    protected ScrollView scrollRect => _scrollRect;

    public void ScrollToChild(RectTransform child, float duration)
        => ScrollToPosition(GetNormalizedPosition(_scrollRect, GetChildCenteredOnViewportNormalizedValue(_scrollRect, child)), duration);

    public void ScrollToPosition(Vector2 position, float duration)
        => _scrollInfo = new ScrollInfo(_scrollRect.normalizedPosition, position, duration);

    /// <summary>Unlike that of <see cref="ScrollRectUtilities"/> it may lie beyond the ends.</summary>
    public static float GetChildCenteredOnViewportNormalizedValue(ScrollView scrollRect, RectTransform child)
        => ScrollRectUtilities.GetCenteredValue(scrollRect, child);

    public static Vector2 GetNormalizedPosition(ScrollView scrollRect, float value)
    {
        value = Math.Clamp(value, 0, 1);
        return new Vector2(scrollRect.horizontal ? value : 0, scrollRect.vertical ? value : 0);
    }

    /// <summary>Which child stands in the middle, with the way to the next one as a fraction.</summary>
    public static float GetChildIndexFloat(ScrollView scrollRect, float normalizedPos)
    {
        var content = scrollRect.content!;
        return content.childCount < 2 ? 0
            : ScrollRectUtilities.ToChildIndex(content, GetChildCenteredOnViewportNormalizedValue(scrollRect, (RectTransform)content.GetChild(0)), normalizedPos);
    }

    protected void StopScroll() => _scrollInfo = null;

    protected override void OnCreated() => _scrollRect = GetComponent<ScrollView>()!;

    protected override void OnUpdate()
    {
        if (_scrollInfo == null)
            return;
        _scrollInfo.spentTime += frame.deltaTime;
        var share = _scrollInfo.duration <= 0 ? 1 : Math.Clamp(_scrollInfo.spentTime / _scrollInfo.duration, 0, 1);
        _scrollRect.normalizedPosition = Vector2.Lerp(_scrollInfo.start, _scrollInfo.finish, share);
        if (share >= 1)
            _scrollInfo = null;
    }

    private sealed record ScrollInfo(Vector2 start, Vector2 finish, float duration)
    {
        public float spentTime { get; set; }
    }
}
