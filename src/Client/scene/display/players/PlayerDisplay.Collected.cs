using System.Numerics;

namespace com.world.bases;

// What the player has gathered is carried over the head.
public partial class PlayerDisplay
{
    private readonly LatestModel colloect = new();
    private SceneObject? colloectMode;
    private string colloectUrl = "";
    private uint curCollectId;

    public virtual void SetCollect(uint collect)
    {
        if (collect == curCollectId) return;
        DropColloect();
        curCollectId = collect;
        if (BaseDataMgr.instance.GetDataById<SysTrapVo>(collect) is not { } thing) return;
        colloectUrl = DisplayCreater.ModelUrl("Monster", thing.res);
        colloect.Load(colloectUrl, DisplayCreater.TextureUrl("Monster", thing.res, thing.print), LoadColloectCallBack);
    }

    public void LoadColloectCallBack(SceneObject obj)
    {
        if (!IsUsing || GoBase.Find("name") is not { } over)
        {
            AssetManager.Instance.AddGCache(colloectUrl, obj);
            return;
        }
        colloectMode = obj;
        obj.SetParent(over);
        obj.SetLayer(over.Layer);
        obj.Transform.LocalPosition = new(0, 0.15f, 0);
        obj.Transform.LocalRotation = Quaternion.Identity;
        obj.Transform.LocalScale = new(0.5f);
    }

    private void DropColloect()
    {
        colloect.Forget();
        if (colloectMode.Exists) AssetManager.Instance.AddGCache(colloectUrl, colloectMode);
        colloectMode = null;
        curCollectId = 0;
    }
}
