namespace com.game.module.StarSoul;

/// <summary>What the souls of a place give together. They are set and taken out on the window's board.</summary>
[InTemplate(SoulStarView.Template, "panel1")]
public sealed partial class SoulStarEmb() : SoulPlaceTab(UIGuideConst.UI_SOUL_STAR)
{
    [Child("work/btn_emb")] private Button btn_emb;
    [Child("work/btn_get")] private Button btn_get;
    [Child("work/attrsPanel1/grid")] private RowList baseLines;
    [Child("work/attrsPanel2/grid")] private RowList smeltLines;
    [Child("work/addition")] private Label addition;

    protected override void Init()
    {
        base.Init();
        btn_emb.onClick = _ => Control.requestOneKeyPutOn(curEquipPos!.pos);
        btn_get.onClick = _ => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.SOULSTAR);
    }

    protected override void ShowPlace(PEquipPos place)
    {
        var texts = Mode.getPropDesc(place);
        var bonuses = texts[1].Split('\n');
        ShowLines(baseLines, texts[0], Mode.PropDescCount[0], row => row.Text("bonus", $"[279800]{bonuses[row.Index]}[-]"));
        ShowLines(smeltLines, texts[2], Mode.PropDescCount[2]);
        addition.Text = $"[5b3818]{Word("SoulStarEmb_100")}{BonusAt(place.starSoulLvl)}%[-])";
    }
}
