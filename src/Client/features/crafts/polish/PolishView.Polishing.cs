using System.Collections;

namespace com.game.module.Polish;

// Polishing once, or over and over until a colour turns up.
public sealed partial class PolishView
{
    private const int Colours = 6;

    [Child("left/btnxl/btn_polish")] private Button btnPolish;
    [Child("left/btnxl/btn_polish_10")] private Button btn_PolishAbout;
    [Child("left/btnxl/btn_polish_save")] private Button btnPolishSave;
    [Child("left/btnxl/btn_stop")] private Button btn_Stop;
    [Child("left/showItem/xilian/autoBuy")] private Toggle ckbAutoBuyItem;
    [Child("left/autowin")] private SceneObject m_AutoWindObj;
    [Child("left/autowin/togshow")] private Toggle ckbNoShow;
    [Child("left/autowin/close")] private Button autoClose;
    [Child("left/autowin/btn_ok")] private Button autoOk;
    [Child("left/autowin/btn_select")] private PopupList m_PopupList;

    private bool i_isAuto, i_isSend;

    public bool AutoPolish
    {
        get => i_isAuto;
        set
        {
            i_isAuto = value;
            i_isSend = false; // what is still on its way is not sent twice
            foreach (var button in (Button[])[btnPolish, btn_PolishAbout, btnPolishSave]) button.Object.SetActive(!value);
            btn_Stop.Object.SetActive(value);
        }
    }

    public void ConfirmPolish(bool isAuto)
    {
        IsGuideClose = false;
        if (!GoodsConst.isGoldEnough(PolishMode.POLISH_GOLD, null)) AutoPolish = false;
        else if (ckbAutoBuyItem.Value) CheckItem(isAuto);
        else if (WorkCosts.Demand(PolishMode.POLISH_GOODS, 1) && WorkCosts.Demand(PolishMode.polishLockID, attrLockNum)) RequestPolish(m_CurSlot);
        else AutoPolish = false;
    }

    /// <summary>Whether the request has gone; if not, a stone is being offered.</summary>
    public bool CheckItem(bool iAuto) => WithStones(PolishMode.POLISH_GOODS, 1, "POLISH_ITEM", iAuto, () => CheckLockItem(iAuto));

    public bool CheckLockItem(bool iAuto) => WithStones(PolishMode.polishLockID, attrLockNum, "POLISH_LOCK_ITEM", iAuto, () =>
    {
        RequestPolish(m_CurSlot);
        return true;
    });

    public void RequestPolish(uint slot)
    {
        if (curSelectEquipPos == null) return;
        IsGuideClose = i_isSend = true;
        List<uint> locks = [.. attrObjs.Where(static row => row is { isLock: true, Attribute1: not null }).Select(static row => row.Attribute1!.id)];
        PolishControl.Instance.Request14_11(curSelectEquipPos.pos, (byte)slot, ckbAutoBuyItem.Value, locks);
    }

    private void InitPolishing()
    {
        btnPolish.onClick = _ => UnlessAStarWouldBeLost("PolishView_2700", () => ConfirmPolish(false));
        btn_PolishAbout.onClick = _ => UnlessAStarWouldBeLost("PolishView_2100", () =>
        {
            if (ckbNoShow.Value) AutoPolish = true;
            else m_AutoWindObj.SetActive(true);
        });
        btn_Stop.onClick = _ => AutoPolish = false;
        btnPolishSave.onClick = _ => TakeNew();
        autoClose.onClick = _ => m_AutoWindObj.SetActive(false);
        autoOk.onClick = _ =>
        {
            m_AutoWindObj.SetActive(false);
            AutoPolish = true;
        };
        ckbAutoBuyItem.Value = ckbAutoBuyItem.StartsOn = Mode.autoBuyItem;
        ckbAutoBuyItem.OnChange.Add(() => Mode.autoBuyItem = ckbAutoBuyItem.Value);
        ckbNoShow.Value = ckbNoShow.StartsOn = Mode.autoShow;
        ckbNoShow.OnChange.Add(() => Mode.autoShow = ckbNoShow.Value);
        m_PopupList.Items = [.. Enumerable.Range(1, Colours).Select(ColorUtils.GetColorLanguage)];
        m_PopupList.Value = ColorUtils.GetColorLanguage(Mode.autoSelectStar);
        m_PopupList.OnChange.Add(() => Mode.autoSelectStar = m_PopupList.Items.IndexOf(m_PopupList.Value) + 1);
        AutoPolish = false;
    }

    private IEnumerator PolishWhileAutomatic()
    {
        while (true)
        {
            if (i_isAuto && !i_isSend) ConfirmPolish(true);
            yield return null;
        }
    }

    /// <summary>The loop rests while the offer is open, and the buttons stay as they are.</summary>
    private bool WithStones(uint stone, int need, string offer, bool wasAutomatic, Func<bool> goOn)
    {
        if (Holdings.Count(stone) >= need) return goOn();
        i_isAuto = false;
        MallMode.Instance.ShowAutoBuyView(stone, offer, true, () =>
        {
            i_isAuto = wasAutomatic;
            goOn();
        }, () => AutoPolish = false);
        return false;
    }

    private void TakeNew()
    {
        if (attrObjs.All(static row => row.Attribute2 == null)) return;
        var (now, then) = (CalcFight(Present), CalcFight(Waiting));
        if (then < now) WhileOpen.Choose(Word("PolishView.Worse", now, then), Take, tick: "PolishWorse");
        else Take();

        void Take() => PolishControl.Instance.Request14_12(curSelectEquipPos!.pos, m_CurSlot);
    }

    private void UnlessAStarWouldBeLost(string question, ClickCallback polish)
    {
        if (curSelectEquipPos == null) Say("PolishView_800");
        else if (HasNewTopAttribute) WhileOpen.Choose(Word(question), polish, tick: "Polish");
        else polish();
    }
}
