/*
 * Shifts the material's texture offset in each step. UpdateFrame either scrolls or turns to the
 * next cell of a sheet, and both leave the result in offsetX and offsetY.
 */
using System.Numerics;

namespace com.world.bases;

/// <summary>Moves the picture of its object: frame by frame through a sheet, or scrolling.</summary>
public sealed class UVAnimCtrl : Component
{
    public bool loop = true;

    /// <summary>Frames a second, and the sheet's columns and rows.</summary>
    public float scrollSpeed = 5;
    public int countX = 4, countY = 4;

    /// <summary>It scrolls instead, so far each frame.</summary>
    public bool isOffset;
    public float ox, oy;

    private float _frame;
    private int stepy;

    public float offsetX { get; private set; }
    public float offsetY { get; private set; }

    public bool isEnable { get => Enabled; set => Enabled = value; }

    private Material? Material => Get<IPainted>()?.Material;

    /// <summary>
    /// Shrinks the view to one cell: 4 columns give a width of 0.25.
    /// </summary>
    protected override void OnCreate() => Material?.TextureScale = new(1f / countX, 1f / countY);

    protected override void OnStep() => UpdateFrame();

    public void UpdateFrame()
    {
        if (isOffset) Scroll();
        else TurnPage();
        Material?.TextureOffset = new Vector2(offsetX, offsetY);
    }

    private void Scroll()
    {
        if (!loop && (MathF.Abs(offsetX) > 1 || MathF.Abs(offsetY) > 1)) return;
        offsetX = Within(offsetX) + ox;
        offsetY = Within(offsetY) + oy;

        // Takes a whole turn off and keeps the rest, so 1.2 goes on from 0.2 without a jump.
        static float Within(float offset) => MathF.Abs(offset) > 1 ? offset - MathF.Sign(offset) : offset;
    }

    private void TurnPage()
    {
        if (stepy >= countY && !loop) return;
        if (stepy >= countY) stepy = 0;
        _frame += Clock.Delta;
        // The column comes from the time spent in this row: at speed 5 with 4 columns, a row ends
        // after 0.8 seconds. Without loop it stops once the last row is through.
        var stepx = (int)(_frame * scrollSpeed);
        if (stepx >= countX)
        {
            stepy++;
            _frame = 0;
        }
        offsetX = (float)stepx / countX;
        offsetY = (float)stepy / countY;
    }
}
