/*
 * Turns each request into a Treasure for Open, which shows it at once or queues it behind the one
 * on show. Prizes of a draw pass through CheckSpecial first, which keeps them as items or diverts
 * elves, mounts and pets to their own kind. The callbacks gather in the shared callBack field
 * until the view closes; if a diverted prize leaves the view closed, Skip runs them straight away.
 */
namespace com.game.module.Goods;

// One way in for each kind.
public sealed partial class CommonGetTreasureView
{
    private const int
        Costume = 2,
        Wings = 3,
        Frame = 4,
        Bubble = 5;

    public void OpenGetTrump(uint trumpId, Action? callBack) => Open(OpenType.TrumpAndPet, trumpId, callBack);

    public void OpenGetTrump(PTrump ptrump, Action? callBack, bool isLuckDraw)
    {
        this.isLuckDraw = isLuckDraw;
        OpenGetTrump(ptrump.trumpId, callBack);
    }

    /// <summary>The reward for the first purchase.</summary>
    public void OpenGodWeapon(Action? callBack) => Open(OpenType.GodWeapon, FirstPayView.wingId, callBack);

    /// <summary>A prize of a draw.</summary>
    public void OpenGetSpecialFromChoujiang(PGift pgift, uint num, Action? callBack, bool isShowDesc, bool isLuckDraw)
    {
        this.isLuckDraw = isLuckDraw;
        // Added before the check, because CheckSpecial may itself open a showcase or call Skip,
        // and both take the callback from this field.
        this.callBack += callBack;
        if (CheckSpecial(pgift.id)) Open(new(OpenType.SpecialFromChoujiang, pgift.id, num, pgift.elemType, IsDescribed: isShowDesc));
    }

    public void ShowMount(uint mountId, uint star) => Open(new(OpenType.Mount, mountId, Star: (byte)star));

    /// <summary>Anything of the wardrobe, as what it is.</summary>
    public void ShowFashion(uint fashionId)
    {
        // An id without a row, or with a type not listed here, opens nothing.
        switch (Row<SysWardrobeVo>(fashionId)?.type)
        {
            case Costume: Open(OpenType.Fashion, fashionId); break;
            case Wings: ShowWing(fashionId); break;
            case Frame: ShowPhotoFrame(fashionId); break;
            case Bubble: ShowChatBubble(fashionId); break;
        }
    }

    public void ShowElfN(uint id)
    {
        // While the roulette is open the elf gets no showcase.
        if (!GiftLuckyRouletteView.Instance.IsOpened) Open(OpenType.ELFN, id);
    }

    public void ShowGuardSprite(uint id) => Open(OpenType.Sprite, id);
    public void ShowWing(uint wingId) => Open(OpenType.Wing, wingId);
    public void ShowShenBing(uint id) => Open(OpenType.ShenBing, id);
    public void ShowHoly(uint id) => Open(OpenType.Holy, id);
    public void ShowDancer(uint id) => Open(OpenType.Dancer, id, OfferDancerSkill);
    public void ShowSpellbook(uint id) => Open(OpenType.Spellbook, id);
    public void ShowAmulet(uint id) => Open(OpenType.Amulet, id);
    public void ShowTitle(uint id) => Open(OpenType.Title, id);
    public void ShowPhotoFrame(uint id) => Open(OpenType.PhotoFrame, id);
    public void ShowChatBubble(uint id) => Open(OpenType.ChatBubble, id);

    /// <summary>
    /// Whether a prize is shown as an item. An elf, mount or pet is not: a new one gets its own showcase, and one that the player had gets
    /// none.
    /// </summary>
    public bool CheckSpecial(uint id)
    {
        // An id without a goods row counts as an ordinary item.
        if (BaseDataMgr.instance.getGoodsVo(id) is not { } item) return true;
        var draw = LuckDrawView.Instance;
        switch (item.type, item.subtype)
        {
            // Grew stores the new count in the draw view, so a gain is announced once: with 3
            // known and 4 now, this prize is shown and 4 is stored. A further elf while the count
            // is still 4 falls to the empty case below.
            case (13, 1) when Grew(ref draw.elfCount, ElfMode.Instance.m_ElfStoreList.Count): ShowElfN(Target()); break;
            case (9, 2) when Grew(ref draw.mountCount, MountMode.Instance.MountList?.Count ?? 0): ShowMount(Target(), 0); break;
            case (5, 6) when Grew(ref draw.trumpCount, TrumpMode.Instance.AllTrumps.Count): OpenGetTrump(Target(), null); break;
            case (13, 1) or (9, 2) or (5, 6): break;
            default: return true;
        }
        if (!IsOpened) Skip();
        return false;

        // The first number in the item's `other` text is the id to show, or 0 if there is none.
        uint Target() => (uint)StringUtils.GetArrayStringToInt(item.other).FirstOrDefault();
    }

    private static void OfferDancerSkill()
    {
        if (MeVo.instance.Level >= VoUtils.GetGuideLimitLevel(UIGuideConst.UI_ShenBing)) SkillOpenView.Instance.OpenTheView(SkillOpenView.Skill.ShenBing, false);
    }

    /// <summary>
    /// A count that has fallen returns false and leaves the known one as it was.
    /// </summary>
    private static bool Grew(ref int known, int now)
    {
        if (now <= known) return false;
        known = now;
        return true;
    }

    private void Skip()
    {
        // The field is cleared before the call, so a callback that opens another showcase can add
        // its own without losing it.
        var pending = callBack;
        callBack = null;
        isLuckDraw = false;
        pending?.Invoke();
    }
}
