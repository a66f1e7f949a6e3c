namespace com.game.module.Identify;

// What the piece has now, beside the best of what has been rolled for it.
public sealed partial class IdentifyView
{
    [Child("left/advance")] private SceneObject againObj;
    [Child("left/advance/curAttr")] private SceneObject curAttr;
    [Child("left/advance/newAttr")] private SceneObject newAttr;
    [Child("left/advance/curAttr/label")] private Label labCurAttr;
    [Child("left/advance/newAttr/label")] private Label labNewAttr;
    [Child("left/advance/newAttr/power")] private Label labNewPower;
    [Child("left/advance/newAttr/btn_save")] private Button btnSave;
    private PowerChange newPower = null!;
    private EquipAppraiseArray? offered;

    public bool SetTuijian(EquipAppraiseArray curArray, EquipAppraiseArray array) => array.Worth.CompareTo(curArray.Worth) > 0;

    public void SetAgainInfo()
    {
        offered = null;
        if (!IsAgain) return;
        var piece = Latest();
        if (piece != null) offered = Mode.Rank(Mode.CandidatesOf(piece.id), piece.id).FirstOrDefault();
        txtDescHigh.Object.SetActive(piece == null);
        curAttr.SetActive(piece != null);
        newAttr.SetActive(offered != null);
        labCurAttr.Text = piece == null ? "" : GoodsConst.getEquipAttrStr(piece);
        newPower.Hide();
        if (offered == null) return;
        labNewAttr.Text = GoodsConst.getEquipAttrStr(offered.list);
        if (PowerChange.OnlyServerKnows(piece!)) PowerChange.AskServer(piece!);
        else newPower.Estimate(offered.list, piece!);
    }

    public void UpdatePower(GoodsCalcSmeltFightMsg_5_36? msg) => newPower.Show(msg, offered);

    public void SaveOnClick(SceneObject? go)
    {
        if (offered != null && Latest() is { } piece) IdentifyControl.Instance.AppraiseSave(piece, offered.index);
    }
}
