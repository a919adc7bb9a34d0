/*
 * Gives tool tip contents their common base and defines the general ones: plain text, title with
 * body, and title with body and icon. A caller that knows only the base passes an untyped context
 * to Fill(object), which casts it and hands it to the typed Fill of the concrete class. That one
 * writes into fields set by Build, so the content must be built first. Lines and Beside give the
 * contents a common layout.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips.Content;

public abstract class BaseToolTipContent : KelvoBehavior
{
    /// <summary>
    /// Lets ToolTipWidget fill a content without knowing its context type.
    /// </summary>
    public abstract void Fill(object? context);

    /// <summary>Parts below each other, all as wide as the tool tip.</summary>
    protected static Node Lines(params Node?[] parts) => Column(parts).Stretch().Spacing(Space.Tiny);

    /// <summary>A picture with its words beside it.</summary>
    protected static Node Beside(Node picture, params Node?[] words) => Row(picture, Lines(words).Flex()).Spacing(Space.Row);
}

public abstract class BaseToolTipContent<T> : BaseToolTipContent
{
    /// <summary>
    /// A context of another type throws InvalidCastException here. Null passes the cast when T is a
    /// record class, and reaches the typed Fill as null.
    /// </summary>
    public sealed override void Fill(object? context) => Fill((T)context!);

    public abstract void Fill(T context);
}

public sealed record UntitledToolTipContext(string text);

public sealed class UntitledToolTipContent : BaseToolTipContent<UntitledToolTipContext>
{
    private Text _text;

    public override void Fill(UntitledToolTipContext context) => _text.text = context.text;

    /// <summary>
    /// The text starts empty and gets its words from Fill.
    /// </summary>
    protected override Node Build() => Lines(Text("", Body).With<Inked>(ink => ink.isQuiet = false).As(out _text));
}

public record TitledToolTipContext(string title, string body);

/// <param name="wrapper">Stands above, in a hollow: why the thing can't be had yet.</param>
public sealed record WrappedTitledToolTipContext(string title, string body, TitledToolTipContext wrapper) : TitledToolTipContext(title, body);

public sealed class TitledToolTipContent : BaseToolTipContent<TitledToolTipContext>
{
    private SceneObject _background;
    private Text _wrapperTitle;
    private Text _wrapperBody;
    private Text _title;
    private Text _body;

    /// <summary>
    /// Serves both context types: the wrapped one derives from TitledToolTipContext, so it passes
    /// the cast in the base class and is told apart here.
    /// </summary>
    public override void Fill(TitledToolTipContext context)
    {
        var wrapper = (context as WrappedTitledToolTipContext)?.wrapper;
        // The hollow shows only with a wrapper. Without one its texts are emptied as well, so none
        // from an earlier Fill remain.
        _background.SetActive(wrapper != null);
        _wrapperTitle.text = wrapper?.title ?? "";
        _wrapperBody.text = wrapper?.body ?? "";
        _title.text = context.title;
        _body.text = context.body;
    }

    protected override Node Build() => Lines(
        Lines(Text("", Strong).As(out _wrapperTitle), Text("", Body).As(out _wrapperBody)).Style(Well).Padding(Space.Row).As(out _background),
        Lines(Text("", Strong).As(out _title), Text("", Body).As(out _body))).Spacing(Space.Row);
}

public sealed record TitledToolTipWithIconContext(Sprite icon, string title, string body);

public sealed class TitledToolTipWithIconContent : BaseToolTipContent<TitledToolTipWithIconContext>
{
    private Image _image;
    private Text _title;
    private Text _body;

    public override void Fill(TitledToolTipWithIconContext context)
    {
        // The box keeps its size of 98 by 98 and the image its aspect, so a sprite that isn't
        // square does not fill the box.
        _image.sprite = context.icon;
        _title.text = context.title;
        _body.text = context.body;
    }

    protected override Node Build() => Beside(
        Box().Size(98, 98).With<Image>(image => image.keepsAspect = true).As(out _image),
        Text("", Strong).As(out _title),
        Text("", Body).As(out _body));
}
