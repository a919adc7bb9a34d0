/*
 * Holds the built-in help articles and shows them in a sheet with a list at the left and the open
 * article at the right. HelpArticle.Find picks articles by category and label, and Open takes the
 * result and reads the first one. Each click on an entry calls Read, which rebuilds both sides.
 * The sheet closes through one of two callbacks: the write button calls only _onWrite, the close
 * button only _onClosed.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <param name="key">With "Title" and "Text" behind it, the keys of its words.</param>
/// <param name="labels">The phones for which it holds too.</param>
public sealed record HelpArticle(long categoryId, string key, string icon, params string[] labels)
{
    private static readonly string[] _phones = ["ios", "android"];

    /// <summary>
    /// The order here is the order on the sheet. The first article has no labels, so a label filter
    /// excludes it: category 1 with "ios" finds three articles, category 1 without labels finds
    /// four.
    /// </summary>
    private static readonly HelpArticle[] _all =
    [
        new(1, "HelpShot", "cue"),
        new(1, "HelpSpin", "buff spin", _phones),
        new(1, "HelpFouls", "barred ball", _phones),
        new(1, "HelpWinning", "trophy", _phones),
        new(2, "HelpProgress", "chest", _phones),
        new(2, "HelpProfiles", "key", _phones),
        new(2, "HelpStore", "shop", _phones),
        new(2, "HelpReminders", "calendar", _phones),
    ];

    /// <summary>An empty filter lets everything pass.</summary>
    public static HelpArticle[] Find(long[] categoryIds, string[]? labelNames) => Array.FindAll(_all, article =>
        (categoryIds is [] || categoryIds.Contains(article.categoryId)) && (labelNames is null or [] || labelNames.Intersect(article.labels).Any()));
}

[Original("Sheets/HelpCenterSheet")]
public sealed class HelpCenterSheet : Sheet, IExample
{
    private SceneObject _list = null!;
    private SceneObject _page = null!;
    private HelpArticle[] _articles = [];
    private Action? _onWrite;
    private Action? _onClosed;

    public void Open(HelpArticle[] articles, Action? onWrite = null, Action? onClosed = null)
    {
        (_articles, _onWrite, _onClosed) = (articles, onWrite, onClosed);
        // Without articles, list and page stay empty, and the player can still write or close.
        if (articles is [var first, ..])
            Read(first);
    }

    public void ShowExample() => Open(HelpArticle.Find([], null));

    /// <summary>
    /// The click actions read the callback fields when clicked, so Open may set them after the
    /// sheet is built.
    /// </summary>
    protected override Node Build() => Frame(
        1500, "HelpSheetTitle", () => Close(_onClosed),
        Row(
                ScrollWell(out _list).Width(520),
                Column(
                        Column().Spacing(Space.Row).Align(Anchor.TopLeft).Stretch().Flex(1, 1).As(out _page),
                        Row(Text("HelpSheetMore", Body).Flex(), Button(Other, "HelpSheetWrite").Style(OnClick(() => Close(_onWrite)))).Spacing(Space.Row))
                    .Stretch().Width(0).Flex())
            .Spacing(Space.Margin).Stretch().Height(740));

    private void Read(HelpArticle open)
    {
        // Groups keep the order in which their categories first appear, each under a heading such
        // as "HelpCategory1". The list is refilled on each click because the highlight belongs to
        // the entry's node, which is made anew for the open article.
        Refill(_list, _articles.GroupBy(article => article.categoryId).SelectMany(category =>
            category.Select(article => Entry(article, article == open)).Prepend(Text($"HelpCategory{category.Key}", Small))));
        Refill(_page,
        [
            Stack(Icon(open.icon, 130)).On(new PictureField(Palette.azure, false, Corner.Row)).Height(160),
            Text(open.key + "Title", Title),
            Text(open.key + "Text", Message),
        ]);
    }

    private Node Entry(HelpArticle article, bool isOpen)
    {
        var entry = Clickable(Row(Icon(article.icon, 44), Text(article.key + "Title", Strong).Flex()).With<TouchArea>())
            .Padding(Space.Row, 0).Spacing(Space.Row).Height(64).Name(article.key).Style(OnClick(() => Read(article)));
        return isOpen ? entry.On(new Paper(Corner.Price, false), true) : entry;
    }
}
