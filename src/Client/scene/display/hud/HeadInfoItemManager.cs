using System.Globalization;
using System.Numerics;
using System.Text;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Lets numbers rise over actors. Critical hits show at once; all others wait in a short queue, so that a great fight costs no frame much.
/// </summary>
public sealed partial class HeadInfoItemManager
{
    private const int frameShowNum = 4, LongestQueue = 12, TextSize = 32;

    /// <summary>How much the heights of numbers differ, in heights of the actor.</summary>
    private const float Scatter = 0.2f;

    private readonly Queue<HeadInfoItemVO> itemQueue = new();
    private readonly StringBuilder stb = new();
    private HeadInfoItem? goldItem;

    public static HeadInfoItemManager Instance { get; } = new();

    public int Waiting => itemQueue.Count;

    [At(EveryTick.HeadUpWidgets)]
    private static void Tick() => Instance.Update();

    /// <summary>Shows a change over an actor.</summary>
    /// <param name="signBit">Above 0 for a gain, below for a loss.</param>
    /// <param name="yRatio">How high, in heights of the actor.</param>
    /// <param name="isMe">The player at this client was hit.</param>
    public void ShowHeadInfoByTarget(
        ActionDisplay target, HeadInfoItemType type, string val, int signBit, int dir, float totalShowTime, float yRatio, int labelSize,
        bool isMe, bool split = false, long cutHp = 0, bool isCrit = false, bool isFatal = false)
    {
        if (PlaceOver(target, yRatio + Randomizer.Range(-Scatter, Scatter)) is not { } place) return;
        var text = ConvertToColorStr(val, GetColorPrefix(target, type, signBit, isMe));
        var item = new HeadInfoItemVO(text, place, dir, type, totalShowTime, labelSize);
        if (isCrit || isFatal) HeadInfoItemPool.Instance.GetInfoItem()?.SetValue(item with { isCrit = true, isFatal = true });
        else itemQueue.Enqueue(item);
    }

    /// <summary>Shows a text with a picture before it.</summary>
    public HeadInfoItemVO? ShowTextByTarget(ActionDisplay target, HeadInfoItemType type, string prefix, string val, float totalShowTime, float yRatio, bool isMe)
    {
        if (PlaceOver(target, yRatio) is not { } place) return null;
        var color = GetColorPrefix(target, type, -1, isMe);
        var item = new HeadInfoItemVO(
            prefix + ConvertToColorStr(val, color), place, Directions.LeftRihgtNone, type, totalShowTime, TextSize, prefix: prefix, baseVal: val, colorPrefix: color);
        itemQueue.Enqueue(item);
        return item;
    }

    /// <summary>Shows what the player has gained.</summary>
    public void ShowDropTextByTarget(ActionDisplay target, HeadInfoItemType type, string val, bool isMe)
    {
        var picture = type switch { HeadInfoItemType.Exp => "t_2", HeadInfoItemType.Gold => "t_1", _ => "" };
        ShowTextByTarget(target, type, picture, val, 0.75f, 1, isMe);
    }

    public void ShowElemHeadInfoByTarget(ActionDisplay target, PropertyConst elemType, string val, float totalShowTime, float yRatio, bool isMe)
    {
        var type = elemType switch
        {
            PropertyConst.hurt_fire_wall => HeadInfoItemType.ElemFire,
            PropertyConst.hurt_thunder => HeadInfoItemType.ElemThunder,
            PropertyConst.hurt_ice_frost => HeadInfoItemType.ElemIce,
            _ => HeadInfoItemType.None,
        };
        if (type != HeadInfoItemType.None) ShowTextByTarget(target, type, $"e_{(int)elemType}", val, totalShowTime, yRatio, isMe);
    }

    /// <summary>Numbers belong to actors: one for a mere place is never shown. Scripts may give it a meaning.</summary>
    public void ShowHeadInfo(string value, NumColor color, Vector3 startPosition, int dir, HeadInfoItemType type, float totalShowTime, int labelSize) { }

    /// <summary>Starts some of those that wait. When there are too many, the oldest are never shown.</summary>
    public void Update()
    {
        while (itemQueue.Count > LongestQueue) itemQueue.Dequeue();
        for (var i = 0; i < frameShowNum && itemQueue.TryDequeue(out var next); i++)
        {
            if (next.type == HeadInfoItemType.Gold) next = WithShownGold(next);
            var item = HeadInfoItemPool.Instance.GetInfoItem();
            item?.SetValue(next);
            if (next.type == HeadInfoItemType.Gold) goldItem = item;
        }
    }

    [At(ClearingScene.HeadUpWidgets)]
    public void Clear()
    {
        itemQueue.Clear();
        HeadInfoItemPool.Instance.Clear();
    }

    /// <summary>Gold that comes while some is still being shown is added to it.</summary>
    private HeadInfoItemVO WithShownGold(HeadInfoItemVO gold)
    {
        if (goldItem is not { IsDestroyed: false, Object.ActiveInWorld: true, Type: HeadInfoItemType.Gold } shown) return gold;
        if (AmountOf(gold.baseVal) is not { } more || AmountOf(shown.baseVal) is not { } before) return gold;
        shown.Dispose();
        var sum = $"+{before + more}";
        return gold with { baseVal = sum, value = gold.prefix + ConvertToColorStr(sum, gold.colorPrefix) };
    }

    private static long? AmountOf(string text) =>
        text.Length > 1 && long.TryParse(text.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out var amount) ? amount : null;

    private static Vector3? PlaceOver(ActionDisplay target, float heights)
    {
        if (target.Controller is not { IsDestroyed: false } controler || target.BoxCollider is not { } box) return null;
        var at = controler.Transform.Position;
        return at with { Y = at.Y + box.Size.Y * heights };
    }
}
