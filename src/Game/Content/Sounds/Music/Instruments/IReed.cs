namespace Brackenride;

/// <summary>An instrument that sounds on and on and is steered by pitch and breath.</summary>
public interface IReed
{
    double Run(double hz, double level);
}
