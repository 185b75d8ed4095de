namespace Brackenride.Tests;

/// <summary>What this assembly does when a test starts it as a program of its own.</summary>
static class SecondProcess
{
    static void Main(string[] arguments)
    {
        if (arguments is [SameRideTests.Argument]) Console.WriteLine(SameRideTests.Ride());
        else SaveWriter.Run(arguments[0]);
    }
}
