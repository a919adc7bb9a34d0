using System.Numerics;
using SkiaSharp;

namespace Orvex;

internal static class DrawingMatrices
{
    extension(RectTransform rect)
    {
        /// From the rect's top left corner, y down, to the screen's.
        public SKMatrix DrawingMatrix(float screenHeight)
        {
            var world = rect.localToWorld;
            var own = rect.rect;
            return new SKMatrix(
                world.M11, -world.M21, world.M11 * own.x + world.M21 * own.yMax + world.M41,
                -world.M12, world.M22, screenHeight - (world.M12 * own.x + world.M22 * own.yMax + world.M42),
                0, 0, 1);
        }
    }

    extension(Camera camera)
    {
        /// From the plane of x and z around the object to the screen.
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
        /// The bounds of a turned rectangle, without a call into the drawing library.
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
