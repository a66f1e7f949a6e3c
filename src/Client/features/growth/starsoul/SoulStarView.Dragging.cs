/*
 * Turns a press on a board soul into a drag and asks the server for the move. onPress calls
 * PickUp, which works out the free cells and starts Carry; Carry follows the pointer frame by
 * frame until Drop clears soulItem, the field that keeps it running. Drop lets the button snap to
 * a placement and sends requestMove if that is a new one.
 */
using System.Collections;
using System.Numerics;

namespace com.game.module.StarSoul;

// A small soul is dragged to other cells of its board.
public sealed partial class SoulStarView
{
    /// <summary>In pixels.</summary>
    private const float dragCheckDistance = 5;

    private static readonly Color FreeCell = ColorUtils.GetColor(170, 255, 150);

    private Soul_Button? soulItem;
    private List<int> dragTiles = [];

    /// <summary>The last press of a soul on the board has turned into a drag.</summary>
    private bool isDrag;

    /// <summary>The cells of all other placements that the soul could take.</summary>
    public List<int> flagTile(Soul_Button soul)
    {
        var taken = curSouls.Where(other => other != soul).SelectMany(static other => other.grids[other.pos - 1]).ToHashSet();
        // The soul's own cells do not count as taken, so it may shift to a placement that overlaps
        // its present one. A cell shared by two free placements is listed twice.
        return [.. soul.grids.Where((cells, index) => index + 1 != soul.pos && !taken.Overlaps(cells)).SelectMany(static cells => cells)];
    }

    public void clearFlag()
    {
        foreach (var cell in sprites) cell.Color = Color.White;
    }

    private void onPress(SceneObject go, bool state)
    {
        if (winType != WindowType.soulStar) return;
        if (state) PickUp(go.Get<Soul_Button>()!);
        else Drop();
    }

    private void PickUp(Soul_Button soul)
    {
        dragTiles = flagTile(soul);
        isDrag = false;
        soulItem = soul;
        // With nowhere to go no drag starts, isDrag stays false and the release counts as a plain
        // tap.
        if (dragTiles.Count > 0) WhileOpen.Run(Carry(soul));
    }

    private IEnumerator Carry(Soul_Button soul)
    {
        var (pressedAt, home) = (App.Input.Pointer, soul.Transform.Position);
        while (soulItem == soul)
        {
            // Measured from the point of the press, not from the last frame, so that no error
            // builds up. Below 5 pixels the soul stays put; once the drag has begun, coming back
            // closer does not end it.
            var way = App.Input.Pointer - pressedAt;
            if (!isDrag && way.Length() >= dragCheckDistance) SoulStarViewStartDrag();
            if (isDrag) soul.Transform.Position = home + new Vector3(way / UIRoot.PixelsPerUnit * UIRoot.UnitSize, 0);
            yield return null;
        }
    }

    private void SoulStarViewStartDrag()
    {
        isDrag = true;
        // Without this the release would also count as a click and open the soul's tips.
        UIEvents.CurrentTouch?.CancelClick();
        foreach (var cell in dragTiles) sprites[cell - 1].Color = FreeCell;
    }

    private void Drop()
    {
        var soul = soulItem;
        // Ends the loop in Carry, which would otherwise go on moving the button after it has
        // snapped.
        soulItem = null;
        if (soul == null || !isDrag) return;
        clearFlag();
        // onDropItem gives -1 when the soul is back at its old placement, and then nothing is
        // sent.
        if (soul.onDropItem(dragTiles) is > 0 and var placement) SoulStarControl.Instance.requestMove(equipPos!.pos, soul.id, (byte)placement);
    }
}
