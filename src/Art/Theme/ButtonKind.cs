namespace Art.Theme;

/// <summary>What a button does; its colour says so.</summary>
public enum ButtonKind
{
    Start,
    Receive,
    Pay,
    Other,
    Quiet,
    Glass,
    Danger,
}
