using System.Numerics;

namespace com.world.bases;

// A drop's model is there: it flies to its place and waits to be picked up.
public sealed partial class MapControl
{
    private static bool FallsByTheHundred => MapParser.Instance.IsGoldCopy || MapParser.Instance.IsExpCopy || FiveRefineMode.Instance.isFiveRedinr;

    /// <summary>The player's own drops bear their name, save where they fall by the hundred.</summary>
    private static void CreateDropItemCallBack(BaseDisplay display, Vector3 fromPos, Vector3 toPos, string itemName)
    {
        Land<DropItemController>(display, fromPos, toPos)?.Me = display;
        if (display.Controller is { } controler && !FallsByTheHundred)
            controler.GoName = HudView.Instance?.AddItem(itemName, display.GoBase.Transform, HudView.Type.DropItem, LabelSize);
    }

    internal static void CreateDropCallBack(BaseDisplay display, Vector3 fromPos, Vector3 toPos) =>
        Land<DropGoodsController>(display, fromPos, toPos)?.Me = display;

    private static T? Land<T>(BaseDisplay display, Vector3 fromPos, Vector3 toPos) where T : Component, new()
    {
        if (display.Controller?.Object is not { } item) return null;
        item.Name = display.Vo?.Name ?? "";
        display.GoBase.Transform.Rotation = Angles.FromEuler(new(0, Randomizer.Range(0, 360), 0));
        if (fromPos != Vector3.Zero) display.DropStartFly(fromPos, toPos);
        return item.GetOrAdd<T>();
    }
}
