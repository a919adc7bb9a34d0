namespace TextFormatting;

public enum Sign
{
    Multiply,
    Plus,
    Percent,
    Minus,
    Slash,
}
