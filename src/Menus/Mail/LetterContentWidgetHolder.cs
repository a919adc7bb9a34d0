/*
 * Puts the widget that fits a letter into the mail's content area and remembers it. Fill finds the
 * letter's concrete type, asks the provider for the prefab of that view and lets the widget fill
 * itself; FillEmpty uses a prefab of its own and needs no letter. GetWidget returns what the last
 * of these calls placed.
 */
using Client.Ui.Views.Mail.Letters;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;

namespace Client.Ui.Mail;

public interface IPrefabProvider
{
    BaseLetterContentWidget<TView> Get<TView>() where TView : BaseLetterView;
}

public sealed class LetterContentWidgetPrefabProvider(Resources resources) : IPrefabProvider
{
    public const string LetterContentWidgetPrefabsPath = "Prefabs/Widgets/LetterContentWidgets";

    private readonly BaseLetterContentWidget[] _widgets = resources.LoadAll<BaseLetterContentWidget>(LetterContentWidgetPrefabsPath);

    /// <summary>
    /// Matches by the widget's generic base class, not by name: SeasonRewardsLetterView finds
    /// SeasonLetterContentWidget, whose base is closed over that view. With two matches the first
    /// loaded one wins.
    /// </summary>
    public BaseLetterContentWidget<TView> Get<TView>() where TView : BaseLetterView =>
        _widgets.OfType<BaseLetterContentWidget<TView>>().FirstOrDefault() ?? throw new LetterContextWidgetByViewNotFoundException<TView>();
}

public sealed class LetterContextWidgetByViewNotFoundException<TView> : Exception
{
    public LetterContextWidgetByViewNotFoundException() : base("Letter context widget not found") => Data["LetterView"] = typeof(TView);
}

/// <summary>The place of the open letter.</summary>
public sealed class LetterContentWidgetHolder : KelvoBehavior
{
    private EmptyContentWidget _emptyContentPrefab;
    private RectTransform _root;
    private BaseLetterContentWidget? _baseLetterContentWidget;

    /// <summary>
    /// Null before the first fill; asking for a type that the current widget doesn't have throws an
    /// InvalidCastException.
    /// </summary>
    public T? GetWidget<T>() where T : BaseLetterContentWidget => (T?)_baseLetterContentWidget;

    public void Fill(BaseLetterView letterView, IPrefabProvider prefabProvider)
    {
        // The arms look alike, but in each the variable's static type sets TView, which a single
        // call with the base type couldn't do. A new kind of letter needs an arm here and a widget
        // among the prefabs.
        _baseLetterContentWidget = letterView switch
        {
            SeasonRewardsLetterView letter => Show(letter),
            GoodAccrualLetterView letter => Show(letter),
            InfoMessageLetterView letter => Show(letter),
            WinStreakRewardsLetterView letter => Show(letter),
            PatchNotesLetterView letter => Show(letter),
            _ => throw new ArgumentOutOfRangeException(nameof(letterView)),
        };

        BaseLetterContentWidget Show<TView>(TView letter) where TView : BaseLetterView => _root.ResizeGrid(prefabProvider.Get<TView>(), widget => widget.Fill(letter));
    }

    public void FillEmpty(TitleView titleView) => _baseLetterContentWidget = _root.ResizeGrid(_emptyContentPrefab, widget => widget.titleImageWidget.Fill(titleView));

    protected override Node Build()
    {
        Original(out _emptyContentPrefab);
        return Stack().Stretch().As(out _root);
    }
}
