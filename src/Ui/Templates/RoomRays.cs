/*
 * Draws rays in the light of the room they stand in, faded by a strength.
 */
using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

/// <summary>Rays in the colour that shines in the room around them.</summary>
public sealed class RoomRays : Graphic
{
    public float strength { get; set; }

    protected override void Draw(SKCanvas canvas, Vector2 size) => new Rays(FindRoom().light.Fade(strength)).Draw(canvas, SKRect.Create(size.X, size.Y));

    /// <summary>
    /// Climbs from the parent and takes the nearest Surface that shows a Room; if there is none, a
    /// default Room gives the light.
    /// </summary>
    private Room FindRoom()
    {
        for (var at = sceneObject.parent; at != null; at = at.parent)
            if (at.GetComponent<Surface>()?.picture is Room room)
                return room;
        return new Room();
    }
}
