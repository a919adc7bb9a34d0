using Art.Theme;

namespace Ui.Templates;

/// <summary>
/// The parts of which all menus are made, in the look of the theme; meant for `using static` beside <see cref="Orvex.Nodes"/>.
/// Texts and signs find their colour by what they stand on.
/// </summary>
public static partial class Parts
{
    /// <summary>For a moment of joy, such as a match or a level won.</summary>
    public static readonly TextStyle Triumph = TextStyle.triumph;
    public static readonly TextStyle Display = TextStyle.display;
    public static readonly TextStyle DialogTitle = TextStyle.dialogTitle;
    public static readonly TextStyle Title = TextStyle.title;
    public static readonly TextStyle CardTitle = TextStyle.cardTitle;
    public static readonly TextStyle Heading = TextStyle.heading;
    public static readonly TextStyle PosterHeading = TextStyle.posterHeading;
    public static readonly TextStyle Strong = TextStyle.strong;

    /// <summary>Sentences; they break into lines.</summary>
    public static readonly TextStyle Body = TextStyle.body;

    /// <summary>The one or two sentences of a dialog.</summary>
    public static readonly TextStyle Message = Body with { size = 28 };

    /// <summary>Captions.</summary>
    public static readonly TextStyle Small = TextStyle.small;
    public static readonly TextStyle Number = TextStyle.number;

    /// <summary>Prices on buttons, and what stands beside the text of big ones.</summary>
    public static readonly TextStyle ButtonNumber = TextStyle.number with { size = 34 };
    public static readonly TextStyle CardNumber = TextStyle.cardNumber;
    public static readonly TextStyle RowNumber = TextStyle.rowNumber;
    public static readonly TextStyle SmallNumber = TextStyle.smallNumber;

    public const ButtonKind Start = ButtonKind.Start;
    public const ButtonKind Receive = ButtonKind.Receive;
    public const ButtonKind Pay = ButtonKind.Pay;
    public const ButtonKind Other = ButtonKind.Other;
    public const ButtonKind Quiet = ButtonKind.Quiet;
    public const ButtonKind OnDark = ButtonKind.Glass;
    public const ButtonKind Danger = ButtonKind.Danger;
}
