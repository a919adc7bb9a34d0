namespace Billiard.Physics;

/// <summary>Column and row of a cell in the spatial grid.</summary>
public readonly record struct CellCoordinates(int x, int y);
