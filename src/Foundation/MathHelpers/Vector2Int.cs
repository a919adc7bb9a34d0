/*
 * Pair of whole numbers that compares by value.
 */
namespace QuarnMobile.MathHelpers;

public readonly record struct Vector2Int(int x, int y);
