using System.Numerics;

namespace com.game.module.GoddessLight;

/// <summary>Asks for the blessing and for its end, and shows the statue and her light on the map that she shines on.</summary>
public sealed partial class GoddessLightControl : BaseControl<GoddessLightControl>
{
    /// <summary>The scene asks at every step; without a reply, so many seconds pass between two requests.</summary>
    private const double Patience = 2;

    private static readonly Vector3 PlaceInTown = new(59.73638f, 0, 73.425964f);

    private readonly List<string> listEffectUrls = [];
    private double nextBegin, nextEnd;
    private bool isCreateEffect;
    private SceneObject? effectGoddess;

    private static GoddessLightMode Mode => GoddessLightMode.Instance;

    public void BeginPray() => Ask(ref nextBegin, Module_75.write_75_3);

    public void EndPray() => Ask(ref nextEnd, Module_75.write_75_4);

    protected override void NetListener()
    {
        base.NetListener();
        MapMode.Instance.AddListener(DataUpdate);
    }

    private static void Ask(ref double notBefore, Func<ProtoStream> request)
    {
        if (Clock.Time < notBefore) return;
        notBefore = Clock.Time + Patience;
        Send(request());
    }

    private void Fun_75_1(INetData data)
    {
        var state = data.Read<GoddnessLightActivityStateMsg_75_1>();
        Mode.UpdateState(state.type, state.restTime);
        RefreshEffects();
    }

    private void Fun_75_2(INetData data)
    {
        var info = data.Read<GoddnessLightInfoMsg_75_2>();
        Mode.UpdateInfo(info.type, info.restTime, info.awardExp, info.blessState, info.coupleAddition);
    }

    private void Fun_75_3(INetData data)
    {
        if (!Refused(data.Read<GoddnessLightStartBlessMsg_75_3>().code)) nextBegin = 0;
    }

    private void Fun_75_4(INetData data)
    {
        if (!Refused(data.Read<GoddnessLightStopBlessMsg_75_4>().code)) nextEnd = 0;
    }

    private void DataUpdate(object sender, int code)
    {
        if (code != MapMode.CHANGE_MAP_OVER) return;
        isCreateEffect = false; // what was on its way has gone with the last map, and will not call back
        RefreshEffects();
    }

    private void RefreshEffects()
    {
        if (isCreateEffect) return;
        clearEffect();
        if (!Mode.NeedShowEffectId()) return;
        isCreateEffect = true;
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetMainEffectUrl(GoddessLightMode.GODDESS_EFFECT_ID), effectLoadComplete);
        EffectMgr.Instance.CreateMainEffect(GoddessLightMode.EFFECT_ID, Vector3.Zero, autoDestroy: false, createdCallback: effectCreateCallBack);
    }

    private void effectLoadComplete(SceneObject? template)
    {
        var (isInTown, map) = (Mode.type == GoddessLightMode.Type.MainCity, MapParser.Instance);
        if (template == null || !Mode.NeedShowEffectId() || (isInTown ? map.MapObject : map.FarLayer1?.Object) is not { IsDestroyed: false } ground) return;
        effectGoddess?.Destroy();
        effectGoddess = SceneObject.Copy(template, ground);
        effectGoddess.Name = GoddessLightMode.GODDESS_EFFECT_ID;
        CommonEffectControler.DoGameObject(effectGoddess, UrlUtils.GetMainEffectUrl(GoddessLightMode.GODDESS_EFFECT_ID));
        effectGoddess.Transform.LocalPosition = isInTown ? PlaceInTown : Vector3.Zero;
        effectGoddess.Transform.LocalRotation = Quaternion.Identity;
    }

    private void effectCreateCallBack(SceneObject? effectObj)
    {
        isCreateEffect = false;
        if (effectObj != null) listEffectUrls.Add(effectObj.Name);
        if (!Mode.NeedShowEffectId()) clearEffect();
    }

    private void clearEffect()
    {
        foreach (var name in listEffectUrls) EffectMgr.Instance.RemoveEffect(name, true);
        listEffectUrls.Clear();
        effectGoddess?.Destroy();
        effectGoddess = null;
    }
}
