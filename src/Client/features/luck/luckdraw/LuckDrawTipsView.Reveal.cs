using System.Numerics;

namespace com.game.module.LuckDraw;

// The prizes drop in one by one.
public sealed partial class LuckDrawTipsView
{
    public const int tenthIconsNum = 10;
    public const float iconEffectDuration = 0.25f;

    private const float ButtonsDelay = 0.45f, Drop = 200;

    /// <summary>A glow that waits until its prize has landed.</summary>
    private readonly record struct GoodsEffectParam(Color EffectColor, ItemContainer Slot, string EffectId);

    [Child] private SceneObject once, tenth, backdrop;
    [Child("once/item")] private ItemContainer single;
    [Child("tenth/item{0}", tenthIconsNum)] private ItemContainer[] ten;

    private readonly Queue<GoodsEffectParam> goodsEffctParamList = [];

    private ItemContainer[] Slots => IsTen ? ten : [single];

    private void Begin()
    {
        Reveal.Stop(WhileOpen);
        WhileOpen.Stop(SetButtonsActiveCallback);
        SetBottomUIEnabled(false);
        HideItemIcons();
        ShowBox(true);
        WhileOpen.After(BoxSeconds, UpdateLuckDrawInfo);
    }

    private void HideItemIcons()
    {
        goodsEffctParamList.Clear();
        ten.Append(single).HideAll();
    }

    private void UpdateLuckDrawInfo()
    {
        ShowBox(false);
        Sparkle.Play(backdrop, EffectId.UI_LargeCrit);
        once.SetActive(!IsTen);
        tenth.SetActive(IsTen);
        new Reveal(ShowIconEffect) { Landed = Present, Pause = iconEffectDuration, Done = StartButtonsDelayActive }
            .Play(WhileOpen, Math.Min(Slots.Length, Mode.RewardList.Count));
        CallOnce(ref closeCallback);
    }

    private void ShowIconEffect(int index)
    {
        var (slot, gift) = (Slots[index], Mode.RewardList[index]);
        var place = IsTen ? TenthPlace(index) : Vector3.Zero;
        slot.SetActive(true);
        slot.ShowPrize(gift);
        slot.Transform.LocalPosition = new(0, Drop, 0);
        slot.Transform.LocalScale = Vector3.Zero;
        Tweens.MoveLocal(slot.Object, place, iconEffectDuration).Ease(Easing.QuintEaseInOut);
        Tweens.Scale(slot.Object, Vector3.One, iconEffectDuration).Ease(Easing.QuintEaseInOut);
        if (GlowOf(slot, gift.id) is not { } glow) return;
        goodsEffctParamList.Enqueue(glow);
        WhileOpen.After(iconEffectDuration, () => CreateHightGoodsEffect(slot));
    }

    private static Vector3 TenthPlace(int index) => new((index % 5 - 2) * 130, index < 5 ? 70 : -70, 0);

    private static void Present(int index, Action next)
    {
        var gift = Mode.RewardList[index];
        if (Mode.isShowSpecial(gift.id)) CommonGetTreasureView.Instance.OpenGetSpecialFromChoujiang(gift, gift.num, next, false, false);
        else next();
    }

    private void StartButtonsDelayActive()
    {
        SoundMgr.Instance.PlayUIAudio(Chime);
        WhileOpen.After(ButtonsDelay, SetButtonsActiveCallback);
    }

    private void SetButtonsActiveCallback()
    {
        SetBottomUIEnabled(true);
        CallOnce(ref openCallback);
    }

    private void CreateHightGoodsEffect(ItemContainer slot)
    {
        if (goodsEffctParamList.TryPeek(out var glow) && glow.Slot == slot) slot.Flash(goodsEffctParamList.Dequeue().EffectId);
    }

    private static GoodsEffectParam? GlowOf(ItemContainer slot, uint goodsId) => GetHighGoodsColorLevel(goodsId) switch
    {
        <= GoodsConst.GREEN => null,
        GoodsConst.BLUE => new(Color.Bytes(128, 128, 128), slot, EffectId.UI_TopPropBlue),
        GoodsConst.PURPLE => new(ColorConst.purple, slot, EffectId.UI_TopPropPurple),
        GoodsConst.ORANGE => new(ColorConst.orange, slot, EffectId.UI_TopPropOrange),
        GoodsConst.RED => new(ColorConst.red, slot, ""),
        _ => new(Color.Bytes(128, 128, 128), slot, ""),
    };

    private static int GetHighGoodsColorLevel(uint goodsId) => GoodsConst.IsTrump(goodsId) ? 0
        : (GoodsConst.IsBaseGoods(goodsId) ? BaseDataMgr.instance.getGoodsVo(goodsId)?.color : BaseDataMgr.instance.getEquipVo(goodsId)?.color) ?? 0;
}
