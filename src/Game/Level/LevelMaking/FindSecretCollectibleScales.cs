using System.Text;

namespace Brackenride;

/// <summary>Finds money boxes that have come out larger or smaller than the others, in all that is loaded.</summary>
public sealed class FindSecretCollectibleScales : Component
{
    const float Tolerance = 1e-5f;

    /// <summary>Switched on, it searches once.</summary>
    public bool run;

    protected override void OnUpdate()
    {
        if (!run) return;
        run = false;
        var report = new StringBuilder();
        foreach (var box in Scenes.FindAll<SecretCollectible>(includeInactive: true))
        {
            var scale = box.Transform.LossyScale;
            if (Vector3.Distance(scale, new Vector3(MoneyBoxes.Size)) < Tolerance) continue;
            Log.Error($"FOUND DIFFEREN! {box.Name} ({nameof(SecretCollectible)}) {scale}");
            report.AppendLine($"/{box.SceneObject} where scale is: {scale}");
        }
        Log.Error(report.ToString());
    }
}
