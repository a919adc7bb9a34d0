namespace Art.Theme;

public enum Rarity
{
    Beginner,
    Common,
    Rare,
    Epic,
    Premium,
}
