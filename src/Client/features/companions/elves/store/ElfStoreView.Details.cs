namespace com.game.module.Elf;

// The chosen entry: an owned elf with its equipment, or soul pieces.
public sealed partial class ElfStoreView
{
    [Child("body/lab_elflvl")] private Label lab_elflvl;
    [Child("body/power")] private Label lab_power;
    [Child("body/btn_property")] private Button btn_property;
    [Child("body/lvl/btn_unreal")] private Button btn_unreal;
    [Child("body/skill")] private SceneObject m_skill;
    [Child("body/equip")] private SceneObject equipment;
    [Child("body/equip/{0}", ElfMode.EquipSlots)] private ItemContainer[] m_EquipIC;
    [Child("body/suipian")] private SceneObject m_suipian;
    [Child("body/suipian/btn_hecheng")] private Button btn_hecheng;
    [Child("body/suipian/sli_num")] private ProgressBar sli_num;
    [Child("body/suipian/sli_num/lab_num")] private Label lab_num;

    /// <summary>The player has chosen it, or any of its kind. The leader comes along unasked, and cannot be sent home.</summary>
    private bool IsCompanion => Mode.elfID == m_CurSelectElfID && (Mode.ID == 0 || Mode.ID == m_CurSelectID);

    public void UpdateElfInfo()
    {
        if (Kind is not { } kind || m_CurSelectID != 0 && Chosen == null)
        {
            AutoSelect();
            return;
        }
        var elf = Chosen;
        ShowParts(kind, isOwned: elf != null);
        card.ShowTitle(kind, elf?.star ?? (int)kind.initial);
        if (elf != null) ShowOwned(elf, kind);
        else ShowPieces(kind);
        if (!atuojj) card.LoadModel(kind, elf?.star >= ElfMode.TopStar);
    }

    /// <summary>The four pieces, and the power that they are a part of.</summary>
    public void UpdateElfEquip()
    {
        if (Chosen is not { } elf) return;
        lab_power.Text = Word("ElfStoreView_300", Mode.FightValueCC(ElfMode.ClaceElfBaseProperty(elf), elf));
        foreach (var (i, slot) in m_EquipIC.Index())
        {
            var (pos, worn) = ((byte)(i + 1), elf.equipList.Find(piece => piece.pos == i + 1));
            if (worn == null) slot.Show((PGoods?)null);
            else slot.ShowKind(worn.id);
            slot.SetActive("plus", worn == null);
            slot.onClick = null;
            var press = slot.Object.GetOrAdd<SimpleElfEquipButton>();
            press.onRepeatPress = onItemRepeatePress;
            press.onRelease = (_, piece) => ElfEquipTipView.Instance.OpenView(pos, m_CurSelectID, piece != null);
            press.SetData(worn);
        }
    }

    private static void onItemRepeatePress(SceneObject slot, object? worn)
    {
        if (worn is PElfEquip piece) ElfEquipInfoTip.Instance.OpenView(piece, false);
    }

    private void InitDetails()
    {
        btn_property.onClick = _ => ElfTipsView.Instance.OpenView(m_CurSelectID);
        btn_unreal.onClick = _ => SwitchFigure();
        btn_hecheng.onClick = _ => Combine();
    }

    private void ShowNobody()
    {
        card.Clear();
        ShowParts(null, isOwned: false);
    }

    /// <summary>Only the two best qualities have a skill and souls.</summary>
    private void ShowParts(SysElfVo? kind, bool isOwned)
    {
        var isRare = isOwned && kind?.qlty >= ElfMode.SR;
        foreach (var part in (ReadOnlySpan<SceneObject>)[lab_elflvl.Object, btn_property.Object, equipment, tog_lvl.Object, tog_star.Object])
            part.SetActive(isOwned);
        m_skill.SetActive(isRare);
        tog_fulin.SetActive(isRare);
        m_suipian.SetActive(!isOwned && kind != null);
        lab_power.Text = "";
        ShowPage(m_toggle == tog_fulin && !isRare ? tog_lvl : m_toggle);
        ShowTeamSkills(kind);
    }

    private void ShowOwned(PElf elf, SysElfVo kind)
    {
        lab_elflvl.Text = $"LV.{elf.lvl}";
        ElfSkillBlock.ShowOwn(m_skill, ElfMode.SkillOf(kind));
        ShowFigureButton();
        ShowLevel(elf);
        ShowStar(elf, kind);
        ShowSouls(elf, kind);
        UpdateElfEquip();
        Updatehhhd();
    }

    private void ShowPieces(SysElfVo kind)
    {
        var have = Holdings.Count((uint)kind.soul_id);
        sli_num.Value = (float)have / Math.Max(1, kind.compound_soul);
        lab_num.Text = $"{have}/{kind.compound_soul}";
        btn_hecheng.SetActive("hhhd", have >= kind.compound_soul);
        btn_hecheng.FindInChild<Label>("label")!.Text = Word(have >= kind.compound_soul ? "ElfStoreView_100" : "ElfStoreView_200");
    }

    private void Combine()
    {
        if (Kind is not { } kind || !Has((uint)kind.soul_id, kind.compound_soul)) return;
        Control.Send_110_8((ushort)kind.id);
    }

    private void ShowFigureButton()
    {
        btn_unreal.isEnabled = IsCompanion || Mode.ID != m_CurSelectID;
        btn_unreal.FindInChild<Label>("label")!.Text = Word(IsCompanion ? "Elf.SendHome" : btn_unreal.isEnabled ? "ElfStoreView_900" : "ElfStoreView_1000");
    }

    private void SwitchFigure()
    {
        var kind = IsCompanion ? 0 : m_CurSelectElfID;
        Mode.ID = IsCompanion ? 0 : m_CurSelectID;
        Control.Send_110_15(kind);
    }

    /// <summary>If not, the player is told where to get more.</summary>
    private static bool Has(uint item, long need)
    {
        if (Holdings.Count(item) >= need) return true;
        GoodsGuideToGetView.Instance.OpenTheView(item);
        return false;
    }
}
