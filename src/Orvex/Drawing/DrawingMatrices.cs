using System.Numerics;
using SkiaSharp;

namespace Orvex;

internal static class DrawingMatrices
{
    extension(in Matrix4x4 world)
    {
        /// <summary>From a point of the object, y down, to the top left corner of the screen.</summary>
        public SKMatrix ToDrawing(Vector2 origin, float screenHeight) => new(
            world.M11, -world.M21, world.M11 * origin.X + world.M21 * origin.Y + world.M41,
            -world.M12, world.M22, screenHeight - (world.M12 * origin.X + world.M22 * origin.Y + world.M42),
            0, 0, 1);
    }

    extension(Camera camera)
    {
        /// <summary>From the plane of x and z around the object to the screen.</summary>
        public SKMatrix DrawingMatrix(SceneGraphic graphic, float screenHeight)
        {
            var world = graphic.turns
                ? graphic.transform.localToWorld
                : Matrix4x4.CreateScale(graphic.transform.lossyScale) * Matrix4x4.CreateTranslation(graphic.transform.position);
            var center = camera.WorldToScreen(world.Translation);
            var zoom = camera.pixelSize.Y / (2 * camera.orthographicSize);
            return new SKMatrix(
                world.M11 * zoom, world.M31 * zoom, center.X,
                -world.M13 * zoom, -world.M33 * zoom, screenHeight - center.Y,
                0, 0, 1);
        }
    }

    extension(in SKMatrix matrix)
    {
        /// <summary>For what is drawn in pixels instead of interface units.</summary>
        public SKMatrix InPixels(float density) => new(
            matrix.ScaleX / density, matrix.SkewX / density, matrix.TransX,
            matrix.SkewY / density, matrix.ScaleY / density, matrix.TransY,
            0, 0, 1);

        /// <summary>The bounds of a turned rectangle, without a call into the drawing library.</summary>
        public SKRect Map(SKRect rect)
        {
            var x = matrix.ScaleX * rect.MidX + matrix.SkewX * rect.MidY + matrix.TransX;
            var y = matrix.SkewY * rect.MidX + matrix.ScaleY * rect.MidY + matrix.TransY;
            var width = (Math.Abs(matrix.ScaleX) * rect.Width + Math.Abs(matrix.SkewX) * rect.Height) / 2;
            var height = (Math.Abs(matrix.SkewY) * rect.Width + Math.Abs(matrix.ScaleY) * rect.Height) / 2;
            return new SKRect(x - width, y - height, x + width, y + height);
        }
    }
}
