using System.Numerics;

namespace Art.Table;

/// <summary>The one light of the match screen, from the upper left.</summary>
static class Lamp
{
    /// <summary>In metres from the table's centre: right, up the table, toward the viewer.</summary>
    public static readonly Vector3 place = new(-3.0f, 3.8f, 4.3f);
}
