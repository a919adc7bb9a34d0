/*
 * Selects the outline in Confetti; Strip takes the default arm there.
 */
namespace Art.Theme;

public enum ConfettiShape
{
    Strip,
    Disc,
    Triangle,
}
