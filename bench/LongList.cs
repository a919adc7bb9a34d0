/*
 * Builds a scrolling list whose rows come from a pool. Build creates the scroll view, its content,
 * the pool's root and the row prefab, and Fill then joins them with a thousand proxies. A proxy
 * holds only its place and the shared pool and avatars; when it is given a widget, it writes its
 * data into it.
 */
using Art.Theme;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.AvatarWidget;
using Common.View.Configs;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

/// <summary>A thousand rows, of which only those in view are there.</summary>
internal sealed class LongList : KelvoBehavior
{
    private const float Width = 1000;

    private ScrollView _scroll = null!;
    private ContentRoot _content = null!;
    private RectTransform _poolRoot = null!;
    private PlayerRow _rowPrefab = null!;

    /// <summary>
    /// Must come after Build, which sets the four fields used here.
    /// </summary>
    public void Fill()
    {
        var pool = new WidgetPool<PlayerRow>(_poolRoot, _rowPrefab, new ActivationWidgetPoolFactory());
        var avatars = new AvatarSpriteLoader(new AvatarsConfig());
        _ = new ScrollContentActivator(_scroll, _content, null, _content.GetRectTransform(),
            Enumerable.Range(1, 1000).Select(place => new RowProxy(pool, avatars, place)).ToArray());
    }

    protected override Node Build()
    {
        Original(out _rowPrefab);
        return Box(PooledList(RectAxis.Vertical, Column().Spacing(Space.Small), out _scroll, out _content, out _poolRoot)
            .Anchor(.5f, 0, .5f, 1).Width(Width)).Fill().On(new Room());
    }

    private sealed class PlayerRow : KelvoBehavior
    {
        private Text _place = null!;
        private AvatarWidget _avatar = null!;
        private Text _name = null!;
        private Text _rating = null!;

        public void Fill(AvatarSpriteLoader avatars, int place)
        {
            // Wraps round, so there may be fewer pictures than rows, but there must be at least
            // one: with none, the remainder would divide by zero.
            var picture = avatars.metaAvatarSprites[place * 7 % avatars.metaAvatarSprites.Length];
            _place.text = $"{place}";
            _avatar.SetAvatar(new AvatarSpriteProvider(avatars, picture.name));
            // A picture named "fox" at place 12 would read "Fox 12". The name mustn't be empty, as
            // its first letter is taken by index.
            _name.text = $"{char.ToUpperInvariant(picture.name[0])}{picture.name[1..]} {place}";
            // Falls by two a row, from 2998 at place 1 to 1000 at place 1000.
            _rating.text = $"{3000 - 2 * place}";
        }

        protected override Node Build() => ListRow(
            Text("", RowNumber).As(out _place).Width(80), New(out _avatar).Size(60, 60), Text("", Strong).As(out _name),
            Spacer(), Amount("trophy", out _rating, RowNumber)).Width(Width);
    }

    private sealed class RowProxy(WidgetPool<PlayerRow> pool, AvatarSpriteLoader avatars, int place) : BaseStaticSizeWidgetProxy<PlayerRow>(pool)
    {
        protected override void FillInternal(PlayerRow widget) => widget.Fill(avatars, place);

        /// <summary>
        /// Nothing to undo, since filling a row sets its place, avatar, name and rating anew. A
        /// field that is set only for some rows would have to be reset here.
        /// </summary>
        protected override void ClearInternal(PlayerRow widget) { }
    }
}
