/*
 * Keeps textures of one size for reuse, and also works out a size in the shape of the screen. The
 * list owns every texture the pool has made, lent out or not, while the stack holds the list
 * positions of the free ones. Get pops a position and Return pushes it back, so a borrower must
 * return what it took. Dispose ends the life of them all.
 */
using Orvex;

namespace QuarnMobile.Ui.Snapshots;

public interface IRenderTexturesPool
{
    RenderTexture Get();

    void Return(RenderTexture renderTexture);
}

/// <summary>Textures of one size. It grows when all are lent out, and never shrinks.</summary>
public sealed class RenderTexturesPool : IRenderTexturesPool, IDisposable
{
    private readonly List<RenderTexture> _pool = [];
    /// <summary>
    /// Positions in _pool, which stay valid because textures are only added until Dispose clears
    /// both.
    /// </summary>
    private readonly Stack<int> _indicesInPool = new();
    private readonly int _width;
    private readonly int _height;

    public RenderTexturesPool(int width, int height, int count)
    {
        (_width, _height) = (width, height);
        for (var i = 0; i < count; i++)
            AddTexture();
    }

    /// <summary>
    /// Counts the free ones, not all; at 0 the next Get still succeeds by making another.
    /// </summary>
    public int availableTexturesCount => _indicesInPool.Count;

    public RenderTexture Get()
    {
        if (_indicesInPool.Count == 0)
        {
            Engine.current.log.Message("RenderTextures pool is empty");
            AddTexture();
        }
        var texture = _pool[_indicesInPool.Pop()];
        // A texture may come from an earlier borrower, so its old picture isn't to be relied on.
        texture.Discard();
        return texture;
    }

    public void Return(RenderTexture renderTexture)
    {
        // Only textures made by this pool are found here. Return each once per Get, since every
        // call puts its position on the stack.
        var index = _pool.IndexOf(renderTexture);
        if (index < 0)
            throw new Exception("Illegal texture passed for release");
        _indicesInPool.Push(index);
    }

    public void Dispose()
    {
        // Covers lent textures too, so borrowers must be done with theirs by now.
        foreach (var texture in _pool)
            texture.Dispose();
        _pool.Clear();
        _indicesInPool.Clear();
    }

    private void AddTexture()
    {
        // The count before adding is the new texture's position: with two in the list, 2 is pushed
        // and the texture lands at 2.
        _indicesInPool.Push(_pool.Count);
        _pool.Add(Engine.current.renderer.CreateTexture(_width, _height));
    }
}

/// <summary>Sizes of textures that have the shape of the screen.</summary>
public static class RenderTextureRectSizeCalculator
{
    /// <param name="renderTextureMaxSize">Of the longer side.</param>
    public static RectSize Calculate(int renderTextureMaxSize)
    {
        var aspect = CalculateAspect();
        return new RectSize(CalculateWidth(renderTextureMaxSize, aspect), CalculateHeight(renderTextureMaxSize, aspect));
    }

    /// <summary>
    /// An aspect above 1 is cut to 1, so a wide screen gets the full maximum here and the reduced
    /// side in CalculateHeight.
    /// </summary>
    public static int CalculateWidth(int max, float aspect) => (int)MathF.Round(MathF.Min(aspect, 1) * max);

    public static int CalculateHeight(int max, float aspect) => (int)MathF.Round(max / MathF.Max(aspect, 1));

    private static float CalculateAspect() => Engine.current.screenSize.X / Engine.current.screenSize.Y;

    public readonly record struct RectSize(int width, int height);
}
