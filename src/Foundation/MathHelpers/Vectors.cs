/*
 * Computes the dot product of whole-number vectors.
 */
namespace QuarnMobile.MathHelpers;

public static class Vectors
{
    public static int Dot(Vector2Int a, Vector2Int b) => a.x * b.x + a.y * b.y;
}
