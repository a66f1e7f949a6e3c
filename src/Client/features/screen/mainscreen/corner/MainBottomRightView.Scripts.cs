using System.Numerics;

namespace com.game.module.main;

// What scripts may hang into the corner, and shortcuts for their buttons.
public sealed partial class MainBottomRightView
{
    private const int FewCells = 3;

    /// <summary>A switch that the chat turns on when it opens, and a mark for a bag that is nearly full. The corner itself has neither.</summary>
    public Toggle? ckb_kongzhi { get; set; }
    public SceneObject? beibaoGTH { get; set; }

    public void ShriftBottomRight(bool direction) => ckb_kongzhi?.Value = direction;

    public void updateBeibaoGth()
    {
        if (beibaoGTH is not { } mark) return;
        mark.SetActive(GoodsMode.Instance.capacity - GoodsMode.Instance.goodsPosDicCount < FewCells);
        if (mark.ActiveSelf) TweenUtils.AddTweenScaleComponent(mark, new Vector3(0.6f), new Vector3(1.1f), 0.5f, true).Style = PlayStyle.PingPong;
    }

    public void SetControlButtonTips() { }

    public void MrifOnClick(SceneObject? go) => MainTopGongNengView.Instance.MrifOnClick(go);
    public void PaiHangOnClick(SceneObject? go) => MainTopGongNengView.Instance.PaiHangOnClick(go);
    public void YingXiongBOnClick(SceneObject? go) => MainTopGongNengView.Instance.YingXiongBOnClick(go);
    public void ShangChengOnClick(SceneObject? go) => MainTopGongNengView.Instance.ShangChengOnClick(go);
    public void BagOnClick(SceneObject? go) => MainTopGongNengView.Instance.BagOnClick(go);
    public void CallLoveClick(SceneObject? go) => LoveControl.Instance.CallLover();
}
